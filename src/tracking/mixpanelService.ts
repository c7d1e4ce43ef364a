import { getBuildValue, getMixpanelToken } from '@/config/build'
import { startAnalyticsClient } from '@/device/analyticsClient'
import type { AnalyticsClient } from '@/device/analyticsClientTypes'
import { EventQueueService } from '@/engine/utils/eventQueue'
import { reportError } from './crashReports'
import { mixpanelEvents } from './names'
import { getPageViewProperties, type PageViewRoute } from './pageViews'

export type EventProperties = Record<string, unknown>

class AnalyticsService {
  mixpanel?: AnalyticsClient
  EventQueue = new EventQueueService()
  private starting?: Promise<void>
  private resetting?: Promise<void>
  /** The super properties of the application itself, which outlast the member. */
  private lasting: EventProperties = {}

  /** The current Unix time in whole seconds. */
  getTime = () => Math.floor(Date.now() / 1000)

  registerSuperProperties = (properties: EventProperties) =>
    this.whenStarted(client => client.registerSuperProperties(properties))

  /** For what every event must carry, the waiting ones included. */
  registerSuperPropertiesToTop = (properties: EventProperties) => {
    this.lasting = { ...this.lasting, ...properties }
    this.whenStarted(client => client.registerSuperProperties(properties), { first: true })
  }

  getDistinctId = async () => this.mixpanel?.getDistinctId()

  identifyUser = ({ userId }: { userId: string }) =>
    this.whenStarted(client => client.identify(userId))

  alias = (alias: string, distinctId: string) =>
    this.whenStarted(client => client.alias(alias, distinctId))

  track = (event: string, properties: EventProperties = {}) => {
    const waiting = this.mixpanel ? {} : { time: this.getTime() }
    this.whenStarted(client => client.track(event, { ...properties, ...waiting }))
  }

  /** Tracks once after the wait. Two calls within the wait send two events. */
  trackDebounce = (event: string, properties: EventProperties, wait: number) => {
    setTimeout(() => this.track(event, properties), wait)
  }

  /** Tracks a change of screen. */
  pageViews = (previous: PageViewRoute = {}, next: PageViewRoute = {}, clientId?: string) => {
    const properties = getPageViewProperties(previous, next, clientId)
    if (properties) this.track(mixpanelEvents.PAGE_VIEW, properties)
  }

  /** Forgets the member. Later calls wait for it, else the next member would be tied to this one. */
  reset = () =>
    this.whenStarted(client => {
      const forget = async () => {
        await client.reset()
        client.registerSuperProperties(this.lasting)
      }
      this.resetting = forget()
        .catch(reportError)
        .finally(() => (this.resetting = undefined))
    })

  /**
   * Starts the client and sends what has waited. Callers ask `mayTrackerStart` before. A further
   * start changes nothing: a second client would send every event twice.
   */
  init = (): Promise<void> => {
    if (this.mixpanel) return Promise.resolve()
    this.starting ??= this.start()
    return this.starting
  }

  /** Stops at once, after a refusal. What waits is forgotten. */
  optOut = () => {
    this.mixpanel?.optOutTracking()
    this.mixpanel = undefined
    this.starting = undefined
    this.EventQueue = new EventQueueService()
  }

  private async start() {
    const queue = this.EventQueue
    try {
      const client = await startAnalyticsClient({
        token: getMixpanelToken() ?? '',
        address: getBuildValue('MIXPANEL_URL'),
        isWanted: () => queue === this.EventQueue,
      })
      if (!client) return
      if (queue !== this.EventQueue) {
        // Refused while it was starting.
        client.optOutTracking()
        return
      }
      this.mixpanel = client
      queue.playQueueEvents()
    } catch (error) {
      reportError(error)
    } finally {
      if (queue === this.EventQueue) this.starting = undefined
    }
  }

  private whenStarted(call: (client: AnalyticsClient) => unknown, { first = false } = {}) {
    // Nobody waits for these calls, and one that fails must not hold up those behind it.
    const carryOut = async () => {
      try {
        while (this.resetting) await this.resetting
        if (this.mixpanel) await call(this.mixpanel)
      } catch (error) {
        reportError(error)
      }
    }
    if (this.mixpanel) carryOut()
    else if (first) this.EventQueue.addEventToTopOfQueue(carryOut)
    else this.EventQueue.addEventToQueue(carryOut)
  }
}

/** Product analytics. Everything that is asked before `init` waits for it. */
export const MixpanelService = new AnalyticsService()
