import { showAlert } from '@/device/alert'
import type { TeamFeedError } from '@/engine/api/teamFeed'

const phrases = {
  'get-user-info': 'when loading user info',
  'get-feed': 'when loading the feed',
  'get-feed-next-page': 'when loading the next page of the feed',
  'add-activity': 'when submitting your post',
  'add-reaction': 'when submitting your comment',
  'delete-reaction': 'when removing your comment',
}

/**
 * Shows an alert about a failed request to the feed service, with the service's own message if it
 * has one.
 */
export const handleFeedError = (error: unknown, step: keyof typeof phrases) => {
  const { detail, message, status = 0 } = error as TeamFeedError
  console.warn(`Error on team feed (${step})`, message, status)
  const isRefusal = status >= 400 && status < 600
  showAlert(
    (isRefusal && detail) || `Something went wrong ${phrases[step]}. Is your internet working?`,
  )
}
