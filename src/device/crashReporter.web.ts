import { Fragment, type ComponentType, type PropsWithChildren } from 'react'
import { START_TIME } from './afterStart'
import type { CrashReporter } from './crashReporter'

/**
 * Hands over the library, in the order of the calls. It is as large as all that a start needs, so a
 * browser loads it once the start is over. Errors of the time before are reported then.
 */
export const withCrashReporter = (call: (reporter: CrashReporter) => void): void => {
  library ??= load()
  library.then(call).catch(error => console.warn('Crash reporting failed', error))
}

/** Here the library notes clicks by itself. */
export const TouchBoundary: ComponentType<PropsWithChildren> = Fragment

let library: Promise<CrashReporter> | undefined

/** Without a network it cannot come, and is tried again after longer and longer pauses. */
const loadLibrary = async (pause = START_TIME): Promise<CrashReporter> => {
  await new Promise(resolve => setTimeout(resolve, pause))
  return import('@sentry/react-native').catch(() => loadLibrary(2 * pause))
}

const load = async () => {
  const errors: unknown[] = []
  const keepError = (event: ErrorEvent | PromiseRejectionEvent) =>
    errors.push('reason' in event ? event.reason : event.error)
  window.addEventListener('error', keepError)
  window.addEventListener('unhandledrejection', keepError)
  const reporter = await loadLibrary()
  // Behind the call that waits for the library to start it.
  setTimeout(() => {
    window.removeEventListener('error', keepError)
    window.removeEventListener('unhandledrejection', keepError)
    errors.forEach(error => reporter.captureException(error))
  })
  return reporter
}
