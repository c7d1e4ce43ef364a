import { getCalendars } from 'expo-localization'

/** The IANA name of the device's time zone. */
export const getTimezone = () => getCalendars()[0]?.timeZone ?? undefined

let engineTimezone: string | undefined

/** For a phone's start: its script engine keeps the zone of that moment. */
export const noteEngineTimezone = (): void => {
  engineTimezone = getTimezone()
}

/** The phone is in another zone than the one whose days the script engine tells. */
export const isTimezoneOutdated = (): boolean =>
  engineTimezone !== undefined && getTimezone() !== engineTimezone
