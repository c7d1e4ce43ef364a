import { i18n } from '@/i18n'
import { showSnackBar } from '@/state'

export const showOutcome = (type: 'success' | 'error', title: string) =>
  showSnackBar({ type, title, duration: 3000, rightAction: {}, withTabBar: true })

export const showError = () => showOutcome('error', i18n.t('global.error'))
