/** Browsers follow the time zone themselves. */
export const followTimezone = (): void => {}
