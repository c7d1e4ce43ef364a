import { getIsSentryEnabled, getPlatform, getSentryApiKey } from '@/config/build'
import { appPackage, buildNumber } from '@/config/package'
import { getBuildType } from '@/config/platform'
import { withCrashReporter } from '@/device/crashReporter'
import type { User } from '@/engine/utils/records'
import { withoutSecrets } from './withoutSecrets'

export type ReportDetails = {
  tags?: Record<string, string | undefined>
  extra?: Record<string, unknown>
}

/** Starts crash reporting when the build wants it. Called once, before anything else can fail. */
export function initSentry() {
  whenWanted(reporter => {
    reporter.init({
      dsn: getSentryApiKey(),
      environment: getBuildType(),
      dist: buildNumber,
      normalizeDepth: 10,
      release: `${getPlatform()}@${appPackage.version}`,
      integrations: defaults => defaults.filter(({ name }) => name !== 'Release'),
      beforeSend: ({ sdkProcessingMetadata, request, ...event }) => ({
        ...withoutSecrets({ ...event, request: request && { url: request.url } }),
        // Sentry's internal data, which it removes before it sends the event.
        sdkProcessingMetadata,
      }),
      beforeBreadcrumb: withoutSecrets,
      // Turns off the network breadcrumbs of Sentry's native iOS client. They contain the queries
      // of all requests, and native crashes skip the functions above.
      ...{ enableNetworkBreadcrumbs: false },
    })
    // An event processor reads the state only when there is something to report. Data added here is
    // also cut to `normalizeDepth`, unlike data added in `beforeSend`.
    reporter.addEventProcessor(event => {
      const { tags, extra } = describeState()
      return { ...event, tags: { ...tags, ...event.tags }, extra: { ...extra, ...event.extra } }
    })
  })
}

let describeState: () => ReportDetails = () => ({})

/** Registers the function that adds the application's state to every crash report. */
export function describeReportsWith(describe: () => ReportDetails) {
  describeState = describe
}

export function identifySentryUser({ _id, name, email }: Pick<User, '_id' | 'name' | 'email'>) {
  whenWanted(reporter => reporter.setUser({ id: _id, username: name, email }))
}

export function reportError(error: unknown, { tags, extra }: ReportDetails = {}) {
  whenWanted(reporter => reporter.captureException(error, { tags, extra }))
}

/** Reports a failure without an exception. */
export function reportMessage(message: string) {
  whenWanted(reporter => reporter.captureMessage(message, 'error'))
}

/** Records an event that later crash reports list. */
export function addBreadcrumb(breadcrumb: { category: string; message: string }) {
  const timestamp = Date.now() / 1000
  whenWanted(reporter => reporter.addBreadcrumb({ ...breadcrumb, timestamp }))
}

const OFF = ['', 'false', '0']

const whenWanted: typeof withCrashReporter = call => {
  if (!OFF.includes(getIsSentryEnabled() ?? '')) withCrashReporter(call)
}
