/** The names under which the application keeps values in the device's key-value storage. */
export const AsyncStorageConstants = {
  /** The signed-in member's credentials. Only `@/utils/credentials` touches them. */
  CREDENTIALS: 'CREDENTIALS',
  /** Set while an administrator looks at the application as another member. */
  CONNECT_AS: 'connectAs',
  /** The client record, as JSON. */
  CLIENT: 'client',
  /** The chosen application language, a plain code. */
  APP_LANGUAGE: 'appLanguage',
  /** The privacy consent, as JSON. */
  COOKIES: 'cookiesPrivacy',
  /** The chosen theme mode, one of `ThemeModes`. */
  THEME: 'theme',
  /** iOS: the result of the last permission request for the health store. */
  HEALTH: 'health',
  /** The member whose steps the phone sends, and since which day, as JSON. */
  PHONE_OWNER: 'healthOwner',
  /** Android: set while the member has switched the step tracker off. */
  STEPS_DISCONNECTED: 'stepsDisconnected',
  /** Android: the count that the notification shows, as JSON. */
  SHOWN_STEPS: 'shownSteps',
} as const
