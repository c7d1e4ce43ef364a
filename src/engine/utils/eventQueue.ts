export type DeferredCall = () => void

/** Queues calls until their receiver is ready. */
export class EventQueueService {
  private calls: DeferredCall[] = []

  addEventToQueue(call: DeferredCall) {
    this.calls.push(call)
  }

  addEventToTopOfQueue(call: DeferredCall) {
    this.calls.unshift(call)
  }

  /**
   * Runs the queued calls in order. Each leaves the queue before it runs, so that none runs twice.
   * A call that queues itself again waits for the next `playQueueEvents`.
   */
  playQueueEvents() {
    for (let waiting = this.calls.length; waiting > 0; waiting--) this.calls.shift()?.()
  }
}
