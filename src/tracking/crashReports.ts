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
        // The library's own notes, which it takes off before it sends.
        sdkProcessingMetadata,
      }),
      beforeBreadcrumb: withoutSecrets,
      // iOS would note the queries of all requests by itself, for crashes that script never sees.
      ...{ enableNetworkBreadcrumbs: false },
    })
    // The state is read at the moment of the report, not kept up to date for it. Added here, and not
    // before sending, it is cut to the depth above.
    reporter.addEventProcessor(event => {
      const { tags, extra } = describeState()
      return { ...event, tags: { ...tags, ...event.tags }, extra: { ...extra, ...event.extra } }
    })
  })
}

let describeState: () => ReportDetails = () => ({})

/** Hands over what adds the application's state to every report. */
export function describeReportsWith(describe: () => ReportDetails) {
  describeState = describe
}

export function identifySentryUser({ _id, name, email }: Pick<User, '_id' | 'name' | 'email'>) {
  whenWanted(reporter => reporter.setUser({ id: _id, username: name, email }))
}

export function reportError(error: unknown, { tags, extra }: ReportDetails = {}) {
  whenWanted(reporter => reporter.captureException(error, { tags, extra }))
}

/** For a failure that no exception stands behind. */
export function reportMessage(message: string) {
  whenWanted(reporter => reporter.captureMessage(message, 'error'))
}

/** Leaves a trace of what happened before a crash. */
export function addBreadcrumb(breadcrumb: { category: string; message: string }) {
  const timestamp = Date.now() / 1000
  whenWanted(reporter => reporter.addBreadcrumb({ ...breadcrumb, timestamp }))
}

const OFF = ['', 'false', '0']

const whenWanted: typeof withCrashReporter = call => {
  if (!OFF.includes(getIsSentryEnabled() ?? '')) withCrashReporter(call)
}
