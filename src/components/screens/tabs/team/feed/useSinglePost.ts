import { useCallback, useEffect, useRef, useState } from 'react'
import type { TeamComment, TeamPost } from '@/engine/utils/records'
import { withoutRepeats } from '@/utils/withoutRepeats'
import { authorOf } from './authorOf'
import { handleFeedError } from './handleFeedError'
import { newSince } from './newSince'
import { useTeamFeed } from './TeamFeedProvider'

interface Thread {
  post: TeamPost
  /** Newest first. */
  comments: TeamComment[]
  /** How many older comments the service has. */
  olderCount: number
}

/** Loads a post of the wall with its comments, for the first time on mount. */
export const useSinglePost = (postId: string) => {
  const feed = useTeamFeed()
  const { api } = feed
  const [thread, setThread] = useState<Thread>()
  const [status, setStatus] = useState<'loading' | 'failed' | 'gone' | 'idle'>('loading')
  const [isLoadingOlder, setIsLoadingOlder] = useState(false)
  const reads = useRef({ latest: 0, lastArrived: 0, isShown: true }).current

  const refresh = useCallback(async () => {
    const thisRead = ++reads.latest
    const isWanted = () => reads.isShown && reads.latest === thisRead
    setStatus('loading')
    try {
      const post = await feed.api.getPost(feed, postId)
      if (!isWanted()) return
      reads.lastArrived = thisRead
      setStatus(post ? 'idle' : 'gone')
      if (post) setThread(threadOf(post))
    } catch (error) {
      if (!isWanted()) return
      setStatus('failed')
      handleFeedError(error, 'get-feed')
    }
  }, [feed, postId, reads])

  useEffect(() => {
    reads.isShown = true
    refresh()
    return () => {
      reads.isShown = false
    }
  }, [reads, refresh])

  const changeComments = (change: (comments: TeamComment[]) => TeamComment[]) => {
    setThread(held => held && { ...held, comments: change(held.comments) })
    // The response to a request that is still running may lack the change, so the post is loaded
    // again.
    if (reads.isShown && reads.lastArrived !== reads.latest) refresh()
  }

  /** The texts that could not be sent, each with the comments from before the first attempt. */
  const failed = useRef(new Map<string, TeamComment[]>()).current
  /** Sends a failed comment again, unless the service has received it after all. */
  const sendAgain = async (text: string, earlier: TeamComment[]) => {
    const { results } = await api.getComments(postId)
    const arrived = newSince(earlier, results).find(
      ({ data, user }) => authorOf(user).id === feed.userId && data?.text === text,
    )
    return arrived ?? api.addComment(postId, text)
  }

  /** Resolves to whether the service has accepted the comment. */
  const addComment = async (text: string) => {
    const earlier = failed.get(text)
    let before = earlier ?? thread?.comments
    try {
      before ??= (await api.getComments(postId)).results
      const comment = await (earlier ? sendAgain(text, earlier) : api.addComment(postId, text))
      failed.delete(text)
      changeComments(comments => withoutRepeats([comment, ...comments], 'id'))
      return true
    } catch (error) {
      if (before) failed.set(text, before)
      handleFeedError(error, 'add-reaction')
      return false
    }
  }

  const removing = useRef(new Set<string>()).current
  const removeComment = async (commentId: string) => {
    if (removing.has(commentId)) return
    removing.add(commentId)
    try {
      await api.removeComment(commentId)
      changeComments(comments => comments.filter(({ id }) => id !== commentId))
    } catch (error) {
      removing.delete(commentId)
      handleFeedError(error, 'delete-reaction')
    }
  }

  const loadOlder = async () => {
    if (!thread) return
    setIsLoadingOlder(true)
    try {
      const { hasNext, results } = await api.getComments(postId, thread.comments.at(-1)?.id)
      setThread(held => {
        // If the post has been loaded again meanwhile, comments between its newest ones and these
        // would be missing.
        if (held?.post !== thread.post) return held
        const comments = withoutRepeats([...held.comments, ...results], 'id')
        const olderCount = hasNext ? Math.max(held.olderCount - results.length, 1) : 0
        return { ...held, comments, olderCount }
      })
    } catch (error) {
      if (reads.isShown) handleFeedError(error, 'get-feed-next-page')
    }
    setIsLoadingOlder(false)
  }

  return { thread, status, isLoadingOlder, refresh, addComment, removeComment, loadOlder }
}

const threadOf = (post: TeamPost): Thread => {
  const comments = post.latest_reactions?.comment ?? []
  return { post, comments, olderCount: (post.reaction_counts?.comment ?? 0) - comments.length }
}
