import { useCallback, useRef, useState } from 'react'
import { Vibration } from 'react-native'
import type { TeamPost } from '@/engine/utils/records'
import { i18n } from '@/i18n'
import { deleteImageRequest, removeActivityRequest, showSnackBar, useQelStore } from '@/state'
import { inBackground } from '../feed/inBackground'
import { useTeamFeed } from '../feed/TeamFeedProvider'

interface Options {
  onDeleted: (postId: string) => void
  /**
   * Called after every attempt, since the server may have deleted the post although the request
   * failed.
   */
  onEnd: () => void
}

/**
 * Returns `select`, which asks whether to delete a post, and `modal`, the props of
 * `DeleteMessageModal`.
 */
export const usePostDeletion = ({ onDeleted, onEnd }: Options) => {
  const { feedGroup: clientId, feedId, userId } = useTeamFeed()
  const { dispatch, getState } = useQelStore()
  const [selected, setSelected] = useState<TeamPost>()
  const asked = useRef(new Set<string>()).current

  const select = useCallback((post: TeamPost) => {
    Vibration.vibrate(50)
    setSelected(post)
  }, [])

  const remove = async ({ id, image }: TeamPost) => {
    if (asked.has(id)) return
    asked.add(id)
    const { signOuts } = getState()
    const answer = await removeActivityRequest({
      activityId: id,
      feedId: clientId,
      userId,
      targetId: feedId,
    })
    if (getState().signOuts !== signOuts) return
    if (answer) {
      if (image) inBackground(deleteImageRequest({ userId, clientId, imageUrl: image }))
      onDeleted(id)
    } else {
      asked.delete(id)
      dispatch(showSnackBar({ type: 'error', title: i18n.t('global.error') }))
    }
    setSelected(post => (post?.id === id ? undefined : post))
    onEnd()
  }

  return {
    select,
    modal: {
      isVisible: Boolean(selected),
      onCloseModal: () => setSelected(undefined),
      onDeletePressed: () => selected && remove(selected),
    },
  }
}
