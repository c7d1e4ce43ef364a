import * as Sentry from '@sentry/react-native'
import type { ComponentType, PropsWithChildren } from 'react'

export type CrashReporter = typeof Sentry

/** Passes on the library at once: a phone also reports errors that occur while the code loads. */
export const withCrashReporter = (call: (reporter: CrashReporter) => void): void => call(Sentry)

/** Adds the member's touches to the traces. */
export const TouchBoundary: ComponentType<PropsWithChildren> = Sentry.TouchEventBoundary
