import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { i18n } from '@/i18n'
import { getConnectedUser, showSnackBar, type QelStore } from '@/state'

/**
 * Runs one attempt at a time. An attempt gives what to do next, or nothing when it has failed: then
 * the screen stays and says so. A screen that was left meanwhile goes nowhere.
 */
export const useJoinAttempt = () => {
  const navigation = useNavigation()
  const store = useStore() as QelStore
  const [isBusy, setIsBusy] = useState(false)
  const isRunning = useRef(false)

  const attempt = async (run: () => Promise<(() => void) | undefined>) => {
    if (isRunning.current || !navigation.isFocused()) return
    const memberId = getConnectedUser(store.getState())._id
    isRunning.current = true
    setIsBusy(true)
    const goOn = await run().catch(error => console.error('Error joining group', error))
    isRunning.current = false
    setIsBusy(false)
    if (getConnectedUser(store.getState())._id !== memberId) return
    if (!goOn) {
      const title = i18n.t('ds-settings.modal.change_team.error')
      store.dispatch(showSnackBar({ type: 'error', title, duration: 3000, rightAction: {} }))
    } else if (navigation.isFocused()) goOn()
  }
  return { attempt, isBusy }
}
