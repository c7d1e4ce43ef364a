import type { ReactNode } from 'react'
import { useSelector } from 'react-redux'
import { useTranslation } from '@/i18n'
import { PrivacyIcon, Running } from '@/icons'
import {
  flipPrivateProfile,
  flipPush,
  isNotificationOn,
  isPrivateProfileOn,
  useQelDispatch,
  type RootState,
} from '@/state'
import { useTheme } from '@/theme'
import { TeamMessageIcon } from '../drawings/icons'
import { SwitchRow } from '../menu/MoreMenuRow'

// The entries that save one setting.

export const Privacy = () => {
  const t = useTranslation()
  const dispatch = useQelDispatch()
  return (
    <SwitchRow
      isEnabled={useSelector(isPrivateProfileOn)}
      leftIcon={<PrivacyIcon size={23} />}
      onChange={value => dispatch(flipPrivateProfile(value))}
      subtitle={t('more.settings.privateAccount.subtitle')}
      title={t('more.settings.privateAccount.title')}
    />
  )
}

export const ActivitiesPushNotification = () => {
  const t = useTranslation()
  return (
    <PushRow
      leftIcon={<Running color={useTheme().colors.primary} height={24} scale={1} width={24} />}
      subtitle={t('team.tab.feed.activitiesNotification.description')}
      title={t('team.tab.feed.activitiesNotification.title')}
      type="activity"
    />
  )
}

export const TeamPushNotification = () => {
  const t = useTranslation()
  return (
    <PushRow
      leftIcon={<TeamMessageIcon color={useTheme().colors.primary} />}
      subtitle={t('team.tab.feed.notifications.details')}
      title={t('team.tab.feed.teamMessages')}
      type="teamMessage"
    />
  )
}

interface PushRowProps {
  type: string
  leftIcon: ReactNode
  title: string
  subtitle: string
}

const PushRow = ({ type, ...row }: PushRowProps) => {
  const dispatch = useQelDispatch()
  const isEnabled = useSelector((state: RootState) => isNotificationOn(state, 'push', type))
  return (
    <SwitchRow {...row} isEnabled={isEnabled} onChange={value => dispatch(flipPush(type, value))} />
  )
}
