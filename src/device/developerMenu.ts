import { DevSettings } from 'react-native'

/** Adds an entry to the menu that a shake of the phone opens in development builds. */
export const addDeveloperMenuItem = (title: string, handler: () => void): void =>
  DevSettings.addMenuItem(title, handler)
