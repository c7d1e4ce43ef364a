import { useNavigation } from '@react-navigation/native'
import { i18n } from '@/i18n'
import { getConnectedUser, showSnackBar, useQelStore } from '@/state'
import { useOneAtATime } from '@/utils/hooks'

type Attempt = () => Promise<(() => void) | undefined>

/**
 * Runs one attempt at a time. An attempt resolves to the navigation that follows it, or to
 * `undefined` after a failure, which a snack bar reports. A member who has left the screen
 * meanwhile is not taken anywhere.
 */
export const useJoinAttempt = () => {
  const navigation = useNavigation()
  const store = useQelStore()
  const { isBusy, run } = useOneAtATime()

  const settle = async (join: Attempt) => {
    const memberId = getConnectedUser(store.getState())._id
    const goOn = await join().catch(error => console.error('Error joining group', error))
    if (getConnectedUser(store.getState())._id !== memberId) return
    if (!goOn) {
      const title = i18n.t('ds-settings.modal.change_team.error')
      store.dispatch(showSnackBar({ type: 'error', title, duration: 3000, rightAction: {} }))
    } else if (navigation.isFocused()) goOn()
  }
  const attempt = async (join: Attempt) => {
    if (navigation.isFocused()) await run(() => settle(join))
  }
  return { attempt, isBusy }
}
