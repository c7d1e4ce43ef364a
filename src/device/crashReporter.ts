import * as Sentry from '@sentry/react-native'
import type { ComponentType, PropsWithChildren } from 'react'

export type CrashReporter = typeof Sentry

/** Hands over the library, at once: a phone reports even what fails while the code loads. */
export const withCrashReporter = (call: (reporter: CrashReporter) => void): void => call(Sentry)

/** Adds the member's touches to the traces. */
export const TouchBoundary: ComponentType<PropsWithChildren> = Sentry.TouchEventBoundary
