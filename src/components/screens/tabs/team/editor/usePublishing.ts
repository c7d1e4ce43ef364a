import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import type { TeamPost } from '@/engine/utils/records'
import { createActivityInteractionApi } from '@/state'
import { authorOf } from '../feed/authorOf'
import { handleFeedError } from '../feed/handleFeedError'
import { inBackground } from '../feed/inBackground'
import { newSince } from '../feed/newSince'
import { setFocusRefresh } from '../feed/refreshFlag'
import { useTeamFeed } from '../feed/TeamFeedProvider'
import { useReturnToWall } from '../useReturnToWall'

interface Content {
  text: string
  image?: string
}

/** Publishes a post once, and returns to the wall when the service has accepted it. */
export const usePublishing = (userParentGroupId: string) => {
  const feed = useTeamFeed()
  const [step, setStep] = useState<'writing' | 'sending' | 'published'>('writing')
  // A ref instead of state, since a second press may come before the button has rendered as busy.
  const isSent = useRef(false)
  useReturnToWall(step === 'published')

  /** The newest posts from before the first attempt. */
  const earlier = useRef<TeamPost[]>(undefined)
  const send = async (content: Content) => {
    const { results } = await feed.api.getPosts(feed)
    earlier.current ??= results
    // A post may be on the wall although its request has failed.
    const arrived = newSince(earlier.current, results).find(
      ({ actor, image, object }) =>
        authorOf(actor).id === feed.userId &&
        object?.trim() === content.text &&
        image === content.image,
    )
    return arrived ?? feed.api.addPost(feed, content)
  }

  const publish = async (content: Content) => {
    if (isSent.current) return
    isSent.current = true
    setStep('sending')
    Keyboard.dismiss()
    try {
      const post = await send(content)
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
