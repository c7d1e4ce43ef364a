import { getBuildValue } from '@/config/build'
import { startEngagementClient } from '@/device/engagementClient'
import type { EngagementClient } from '@/device/engagementClientTypes'
import { reportError } from './crashReports'

let client: Promise<EngagementClient | undefined> | undefined

/**
 * The marketing engagement service. It starts with the first member who is made known to it;
 * callers ask `mayTrackerStart` before. Until then, and after a stop, events go nowhere.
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
    // The next member who is made known tries again.
    if (isWanted()) client = undefined
  })
  return starting
}

// The client loads when it is first needed; what is asked meanwhile follows in order, unless a stop
// has come since.
function withClient(call: (started: EngagementClient) => void) {
  const asked = client
  asked?.then(started => started && asked === client && call(started)).catch(reportError)
}

function withoutAbsent(properties: Record<string, unknown>) {
  return Object.fromEntries(Object.entries(properties).filter(([, value]) => value !== undefined))
}
