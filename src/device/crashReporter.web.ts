import { Fragment, type ComponentType, type PropsWithChildren } from 'react'
import { START_TIME } from './afterStart'
import type { CrashReporter } from './crashReporter'

/**
 * Passes the library to each `call`, in their order. The library is as large as everything else
 * that a start needs, so a browser loads it after the start. Earlier errors are reported then.
 */
export const withCrashReporter = (call: (reporter: CrashReporter) => void): void => {
  library ??= load()
  library.then(call).catch(error => console.warn('Crash reporting failed', error))
}

/** In a browser the library records clicks by itself. */
export const TouchBoundary: ComponentType<PropsWithChildren> = Fragment

let library: Promise<CrashReporter> | undefined

/** Without a network the library cannot load, and is tried again after longer and longer pauses. */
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
  // Runs after the waiting calls, of which the first initialises the library.
  setTimeout(() => {
    window.removeEventListener('error', keepError)
    window.removeEventListener('unhandledrejection', keepError)
    errors.forEach(error => reporter.captureException(error))
  })
  return reporter
}
