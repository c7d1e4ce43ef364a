import { RefreshControl } from '@/device/RefreshControl'
import type { RefreshControlProps } from '@/device/refreshControlTypes'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'

/** The device's `RefreshControl` with its name and the theme's colours: a list's `refreshControl`. */
export const PullToRefresh = (props: Omit<RefreshControlProps, 'label'>) => {
  const { primaryText, white } = useTheme().colors
  const t = useTranslation()
  return (
    <RefreshControl
      color={primaryText}
      ground={white}
      label={t('global.button.refresh')}
      {...props}
    />
  )
}
