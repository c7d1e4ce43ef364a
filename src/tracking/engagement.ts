import { getBuildValue } from '@/config/build'
import { startEngagementClient } from '@/device/engagementClient'
import type { EngagementClient } from '@/device/engagementClientTypes'
import { reportError } from './crashReports'

let client: Promise<EngagementClient | undefined> | undefined

/**
 * The marketing engagement service. The first `changeUser` starts it, so check `mayTrackerStart`
 * before. Events before that and after `stop` are dropped.
 */
export const engagement = {
  changeUser(userId: string) {
    client ??= start()
    withClient(started => started.changeUser(userId))
  },

  logCustomEvent(name: string, properties: Record<string, unknown> = {}) {
    withClient(started => started.logCustomEvent(name, withoutAbsent(properties)))
  },

  stop() {
    client?.then(started => started?.stop()).catch(reportError)
    client = undefined
  },
}

function start() {
  const apiKey = getBuildValue('BRAZE_API_KEY')
  const address = getBuildValue('BRAZE_URL')
  if (!apiKey || !address) return undefined
  const isWanted = () => client === starting
  const starting: typeof client = startEngagementClient({ apiKey, address, isWanted })
  starting.catch(() => {
    // Lets the next `changeUser` try to start the client again.
    if (isWanted()) client = undefined
  })
  return starting
}

// Calls made while the client is starting run in order afterwards, unless `stop` has been called.
function withClient(call: (started: EngagementClient) => void) {
  const asked = client
  asked?.then(started => started && asked === client && call(started)).catch(reportError)
}

function withoutAbsent(properties: Record<string, unknown>) {
  return Object.fromEntries(Object.entries(properties).filter(([, value]) => value !== undefined))
}
