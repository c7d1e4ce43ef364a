import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { i18n, useTranslation } from '@/i18n'
import { defineScreen } from '@/shell/navigation'
import {
  flipNotifications,
  getClientNotificationsConfigSelector,
  getConnectedUser,
  isNotificationOn,
  reloadMember,
  useQelDispatch,
  type Medium,
  type RootState,
} from '@/state'
import { useTheme } from '@/theme'
import { SwitchRow } from '../menu/MoreMenuRow'
import { MorePage } from '../MorePage'
import { NotificationIcon } from './NotificationIcon'

const Page = ({ medium }: { medium: Medium }) => {
  const t = useTranslation()
  return (
    <MorePage
      contentStyle={styles.content}
      isGrey
      title={t(`ds-settings.notifications.${medium}.title`)}
    >
      <NotificationSettingsList medium={medium} />
    </MorePage>
  )
}

/** One switch for each kind of message that the client sends, below a switch for all of them. */
const NotificationSettingsList = ({ medium }: { medium: Medium }) => {
  const dispatch = useQelDispatch()
  const offered = useSelector(getClientNotificationsConfigSelector)[medium] ?? []
  const userId = useSelector((state: RootState) => getConnectedUser(state)._id)
  useEffect(() => () => void dispatch(reloadMember(userId)), [dispatch, userId])
  return (
    <>
      {offered.length > 1 && <NotificationSettingRow keys={offered} medium={medium} type="all" />}
      {offered.map(key => (
        <NotificationSettingRow key={key} keys={[key]} medium={medium} type={key} />
      ))}
    </>
  )
}

interface NotificationSettingRowProps {
  medium: Medium
  /** Selects the row's texts and icon. */
  type: string
  /** The settings that the switch changes. It is on when all of them are. */
  keys: string[]
}

const NotificationSettingRow = ({ keys, medium, type }: NotificationSettingRowProps) => {
  const t = useTranslation()
  const dispatch = useQelDispatch()
  const isEnabled = useSelector((state: RootState) =>
    keys.every(key => isNotificationOn(state, medium, key)),
  )
  const textOf = (part: string) => {
    const key = `ds-settings.notifications.${medium}.${type}.${part}`
    return i18n.exists(key) ? t(key) : undefined
  }
  return (
    <SwitchRow
      isEnabled={isEnabled}
      leftIcon={<NotificationIcon color={useTheme().colors.primary} medium={medium} type={type} />}
      onChange={value => dispatch(flipNotifications(medium, keys, value))}
      subtitle={textOf('description')}
      title={textOf('title') ?? type}
    />
  )
}

const styles = StyleSheet.create({ content: { paddingTop: 30 } })

export const PushNotificationsScreen = defineScreen(ScreenNames.MORE_PUSH_NOTIFICATIONS, () => (
  <Page medium="push" />
))

export const EmailNotificationsScreen = defineScreen(ScreenNames.MORE_EMAIL_NOTIFICATIONS, () => (
  <Page medium="email" />
))
