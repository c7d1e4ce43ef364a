export type DeferredCall = () => void

/** Holds calls back until whoever they are for is ready. */
export class EventQueueService {
  private calls: DeferredCall[] = []

  addEventToQueue(call: DeferredCall) {
    this.calls.push(call)
  }

  addEventToTopOfQueue(call: DeferredCall) {
    this.calls.unshift(call)
  }

  /**
   * Runs the calls that wait now, in order. Each leaves the queue before it runs, so that none
   * runs twice; one that queues itself again waits for the next play.
   */
  playQueueEvents() {
    for (let waiting = this.calls.length; waiting > 0; waiting--) this.calls.shift()?.()
  }
}
