import type { ComponentProps } from 'react'
import type { ScreenName } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { useHasScreen, useOpenScreen } from '@/shell/navigation'
import { MoreMenuRow } from '../menu/MoreMenuRow'

interface ScreenRowProps extends Pick<
  ComponentProps<typeof MoreMenuRow>,
  'leftIcon' | 'rightText' | 'subtitle'
> {
  titleKey: string
  screen: ScreenName
}

/** A row that opens a screen. Editions without that screen do not offer it. */
export const ScreenRow = ({ screen, titleKey, ...row }: ScreenRowProps) => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  const hasScreen = useHasScreen()
  if (!hasScreen(screen)) return null
  return <MoreMenuRow {...row} onPress={() => openScreen(screen)} title={t(titleKey)} />
}
