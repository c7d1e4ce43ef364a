import { useEffect } from 'react'
import { useQelStore } from '@/state'
import { getNotedChallenges } from '@/state/payment/paymentNotes'
import { loadLaterTasks } from '../screenRegistry/laterChunk'

/** Continues the payments that the member has left open, after each start and sign-in. */
export const useOpenPayments = (userId: string | undefined, clientId: string | undefined) => {
  const store = useQelStore()
  useEffect(() => {
    if (!userId || !clientId) return
    const settle = async () => {
      const challengeIds = await getNotedChallenges(userId)
      if (!challengeIds.length) return
      const { settlePayments } = await loadLaterTasks()
      await settlePayments(store, userId, challengeIds)
    }
    // After a failure, the next start tries again.
    settle().catch(() => {})
  }, [clientId, store, userId])
}
