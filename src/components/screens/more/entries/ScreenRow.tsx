import type { ComponentProps } from 'react'
import type { ScreenName } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { useOpenScreen } from '@/shell/navigation'
import { MoreMenuRow } from '../menu/MoreMenuRow'

interface ScreenRowProps extends Pick<
  ComponentProps<typeof MoreMenuRow>,
  'leftIcon' | 'rightText' | 'subtitle'
> {
  titleKey: string
  screen: ScreenName
}

/** A row that opens a screen. */
export const ScreenRow = ({ screen, titleKey, ...row }: ScreenRowProps) => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  return <MoreMenuRow {...row} onPress={() => openScreen(screen)} title={t(titleKey)} />
}
