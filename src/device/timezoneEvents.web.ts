/** Browsers follow the time zone themselves. */
export const followTimezone = (): void => {}

export const isTimezoneOutdated = (): boolean => false
