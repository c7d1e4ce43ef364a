import { useState } from 'react'
import { ActivityIndicator, Pressable, View } from 'react-native'
import { useSelector } from 'react-redux'
import { isAndroid } from '@/config/platform'
import { waitForMembershipSaves } from '@/engine/api'
import { useTranslation } from '@/i18n'
import { ActionSheetModal } from '@/shell/kit/AppModal/ActionSheetModal'
import { BoldText, RegularText } from '@/shell/ui'
import {
  disconnectStepTrackerServices,
  followSession,
  getConnectedUser,
  hasAndroidStepTracker,
  logout,
  useQelStore,
  type RootState,
} from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { useOneAtATime } from '@/utils/hooks'
import { showError } from '../outcomes'
import { SettingsAvatar } from './SettingsAvatar'

export const LogoutButton = () => {
  const styles = useStyles()
  const t = useTranslation()
  const { carnation } = useTheme().colors
  const { dispatch, getState } = useQelStore()
  const [isOpen, setIsOpen] = useState(false)
  const { isBusy: isLeaving, run } = useOneAtATime()

  const signOut = async () => {
    setIsOpen(false)
    const isOfThisSession = followSession()
    await waitForMembershipSaves()
    // The session may have ended meanwhile, also by this button on a screen opened again.
    if (!isOfThisSession()) return
    try {
      if (isAndroid && hasAndroidStepTracker(getState())) disconnectStepTrackerServices()
    } catch (error) {
      console.warn('The step services go on', error)
    }
    try {
      await dispatch(logout())
    } catch (error) {
      console.error('logout error', error)
      dispatch(showError())
    }
  }
  return (
    <>
      <Pressable
        aria-label={t('more.settings.logout')}
        disabled={isLeaving}
        onPress={() => setIsOpen(true)}
        role="button"
        style={styles.bar}
      >
        {isLeaving ? (
          <ActivityIndicator color={carnation} />
        ) : (
          <RegularText color={carnation} size={16}>
            {t('more.settings.logout')}
          </RegularText>
        )}
      </Pressable>
      <LogoutSheet isOpen={isOpen} onClose={() => setIsOpen(false)} onLogout={() => run(signOut)} />
    </>
  )
}

interface LogoutSheetProps {
  isOpen: boolean
  onClose: () => void
  onLogout: () => void
}

const LogoutSheet = ({ isOpen, onClose, onLogout }: LogoutSheetProps) => {
  const styles = useStyles()
  const t = useTranslation()
  const userName = useSelector((state: RootState) => getConnectedUser(state).name)
  return (
    <ActionSheetModal isVisible={isOpen} label={t('more.settings.logout')} onClose={onClose}>
      <View style={styles.member}>
        <SettingsAvatar onLeave={onClose} size={80} />
        <BoldText size={16} style={styles.greeting}>{`👋 ${userName ?? ''}`}</BoldText>
      </View>
      <Pressable disabled={!isOpen} onPress={onLogout} role="button" style={styles.confirm}>
        <RegularText color={useTheme().colors.carnation} size={17}>
          {t('more.settings.logout')}
        </RegularText>
      </Pressable>
    </ActionSheetModal>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    justifyContent: 'center',
    marginTop: 24,
    minHeight: 44,
  },
  member: { alignItems: 'center', gap: 16, padding: 24 },
  greeting: { textAlign: 'center' },
  confirm: {
    alignItems: 'center',
    borderTopColor: colors.grey40,
    borderTopWidth: 1,
    height: 70,
    justifyContent: 'center',
  },
}))
