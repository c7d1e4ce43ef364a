import { RefreshControl } from '@/device/RefreshControl'
import type { RefreshControlProps } from '@/device/refreshControlTypes'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'

/** The `refreshControl` of a list, with a translated label and the colours of the theme. */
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
