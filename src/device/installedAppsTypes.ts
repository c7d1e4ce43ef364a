/** How each system knows an application. Both have to be declared in `app.config.ts`, or the answer is no. */
export interface PackageIdentifiers {
  /** A scheme that it answers: "instagram://" */
  ios: string
  /** Its package. */
  android: string
}

export type IsAppInstalled = (identifiers: PackageIdentifiers) => Promise<boolean>
