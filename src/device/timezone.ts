import { getCalendars } from 'expo-localization'

/** The IANA name of the device's time zone. */
export const getTimezone = () => getCalendars()[0]?.timeZone ?? undefined
