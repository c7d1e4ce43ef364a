/**
 * How each system identifies an application. Both have to be declared in `app.config.ts`. Otherwise
 * the result is always false.
 */
export interface PackageIdentifiers {
  /** The URL scheme that the application opens, such as "instagram://". */
  ios: string
  /** The package name, such as "com.instagram.android". */
  android: string
}

export type IsAppInstalled = (identifiers: PackageIdentifiers) => Promise<boolean>
