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
  /** Super properties of the application itself, which `reset` registers again. */
  private lasting: EventProperties = {}

  /** The current Unix time in whole seconds. */
  getTime = () => Math.floor(Date.now() / 1000)

  registerSuperProperties = (properties: EventProperties) =>
    this.whenStarted(client => client.registerSuperProperties(properties))

  /** Registers super properties for all events, including those that are already queued. */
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

  /**
   * Forgets the member. Later calls wait for this: otherwise they could be linked to the wrong
   * member.
   */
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
   * Starts the client and sends the queued calls. Check `mayTrackerStart` before. Further calls do
   * nothing, because a second client would send every event twice.
   */
  init = (): Promise<void> => {
    if (this.mixpanel) return Promise.resolve()
    this.starting ??= this.start()
    return this.starting
  }

  /** Stops tracking after a refusal, and drops the queued calls. */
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
        // The member refused analytics while the client was starting.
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
    // Nothing awaits these calls, and a failed one must not block the rest of the queue.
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

/** Product analytics. Calls before `init` are queued. */
export const MixpanelService = new AnalyticsService()
