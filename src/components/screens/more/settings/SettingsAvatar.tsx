import { Pressable } from 'react-native'
import { useSelector } from 'react-redux'
import { getPlatform } from '@/config/build'
import { ScreenNames } from '@/config/routes'
import { Avatar } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { Profile } from '@/icons'
import { useOpenScreen } from '@/shell/navigation'
import { getConnectedUser } from '@/state'
import { getUserInitials } from '@/utils/members'

interface SettingsAvatarProps {
  size: number
  /** Called before another screen opens. */
  onLeave: () => void
}

/** Opens the profile for a member, and the sign-up for everybody else. */
export const SettingsAvatar = ({ onLeave, size }: SettingsAvatarProps) => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  const { _id: userId, name, picture } = useSelector(getConnectedUser)
  const open = () => {
    onLeave()
    if (userId) openScreen(ScreenNames.PROFILE, { userId, initialRoute: ScreenNames.TAB_MORE })
    else openScreen(ScreenNames.LOGIN_SIGNUP, { close: true })
  }
  return userId ? (
    <Avatar
      accessibilityLabel={t('ds-challenges.race.info.see_profile')}
      onPress={open}
      size={size}
      source={picture}
      title={getUserInitials(name)}
    />
  ) : (
    <Pressable aria-label={t('global.button.toConnect')} onPress={open} role="button">
      <Profile platform={getPlatform()} />
    </Pressable>
  )
}
