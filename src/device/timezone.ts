import { getCalendars } from 'expo-localization'

/** The IANA name of the device's time zone. */
export const getTimezone = () => getCalendars()[0]?.timeZone ?? undefined

let engineTimezone: string | undefined

/** Called at a phone's start, since its JavaScript engine keeps the time zone of that moment. */
export const noteEngineTimezone = (): void => {
  engineTimezone = getTimezone()
}

/** Returns whether the phone is in another time zone than the JavaScript engine. */
export const isTimezoneOutdated = (): boolean =>
  engineTimezone !== undefined && getTimezone() !== engineTimezone
