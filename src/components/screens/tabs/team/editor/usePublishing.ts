import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { dayjs } from '@/config/dates'
import { createActivityInteractionApi } from '@/state'
import { authorOf } from '../feed/authorOf'
import { handleFeedError } from '../feed/handleFeedError'
import { inBackground } from '../feed/inBackground'
import { setFocusRefresh } from '../feed/refreshFlag'
import { useTeamFeed } from '../feed/TeamFeedProvider'
import { useReturnToWall } from '../useReturnToWall'

interface Content {
  text: string
  image?: string
}

/** Minutes by which the clocks of phone and service may differ. */
const CLOCK_MARGIN = 10

/** Sends a post, once, and leaves for the wall when the service has taken it. */
export const usePublishing = (userParentGroupId: string) => {
  const feed = useTeamFeed()
  const [step, setStep] = useState<'writing' | 'sending' | 'published'>('writing')
  // A second press may come before the busy button has been drawn.
  const isSent = useRef(false)
  useReturnToWall(step === 'published')

  const firstSentAt = useRef<number>(undefined)
  const send = (content: Content) => {
    firstSentAt.current ??= Date.now()
    return feed.api.addPost(feed, content)
  }
  /** A post that has read as failed may be on the wall all the same. */
  const sendAgain = async (content: Content) => {
    const since = dayjs(firstSentAt.current).subtract(CLOCK_MARGIN, 'minutes')
    const { results } = await feed.api.getPosts(feed)
    const arrived = results.find(
      ({ actor, image, object, time }) =>
        authorOf(actor).id === feed.userId &&
        object?.trim() === content.text &&
        image === content.image &&
        dayjs.utc(time).isAfter(since),
    )
    return arrived ?? send(content)
  }

  const publish = async (content: Content) => {
    if (isSent.current) return
    isSent.current = true
    setStep('sending')
    Keyboard.dismiss()
    try {
      const post = await (firstSentAt.current ? sendAgain(content) : send(content))
      const activity = { ...post, actor: feed.api.currentUser?.data }
      inBackground(createActivityInteractionApi({ activity, userParentGroupId }))
      setFocusRefresh()
      setStep('published')
    } catch (error) {
      console.error('error create activity', error)
      isSent.current = false
      setStep('writing')
      handleFeedError(error, 'add-activity')
    }
  }

  return { isPublishing: step !== 'writing', publish }
}
