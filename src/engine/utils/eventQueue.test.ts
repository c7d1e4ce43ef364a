import { EventQueueService } from './eventQueue'

test('plays each call once, in order', () => {
  const queue = new EventQueueService()
  const played: string[] = []
  queue.addEventToQueue(() => played.push('first'))
  queue.addEventToQueue(() => {
    played.push('second')
    queue.addEventToQueue(() => played.push('later'))
  })
  queue.addEventToTopOfQueue(() => played.push('top'))
  queue.playQueueEvents()
  expect(played).toEqual(['top', 'first', 'second'])
  queue.playQueueEvents()
  expect(played).toEqual(['top', 'first', 'second', 'later'])
})
