import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { createActivityInteractionApi } from '@/state'
import { handleFeedError } from '../feed/handleFeedError'
import { inBackground } from '../feed/inBackground'
import { setFocusRefresh } from '../feed/refreshFlag'
import { useTeamFeed } from '../feed/TeamFeedProvider'
import { useReturnToWall } from '../useReturnToWall'

/** Sends a post, once, and leaves for the wall when the service has taken it. */
export const usePublishing = (userParentGroupId: string) => {
  const feed = useTeamFeed()
  const [step, setStep] = useState<'writing' | 'sending' | 'published'>('writing')
  // A second press may come before the busy button has been drawn.
  const isSent = useRef(false)
  useReturnToWall(step === 'published')

  const publish = async (content: { text: string; image?: string }) => {
    if (isSent.current) return
    isSent.current = true
    setStep('sending')
    Keyboard.dismiss()
    try {
      const post = await feed.api.addPost(feed, content)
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
