import type { ComponentType } from 'react'
import { Challenges, Running } from '@/icons'
import type { Medium } from '@/state'
import {
  BellIcon,
  EnvelopeIcon,
  MonthlyReportIcon,
  NewsIcon,
  TeamMessageIcon,
} from '../drawings/icons'

const icons: Partial<Record<`${Medium}.${string}`, ComponentType<{ color: string }>>> = {
  'push.activity': Running,
  'push.challenges': Challenges,
  'push.news': NewsIcon,
  'push.teamMessage': TeamMessageIcon,
  'email.all': EnvelopeIcon,
  'email.challenges': Challenges,
  'email.monthlyCalculation': MonthlyReportIcon,
  'email.newsletter': EnvelopeIcon,
  'email.partners': EnvelopeIcon,
}

interface NotificationIconProps {
  medium: Medium
  type: string
  color: string
}

export const NotificationIcon = ({ color, medium, type }: NotificationIconProps) => {
  const Icon = icons[`${medium}.${type}`] ?? BellIcon
  return <Icon color={color} />
}
