import { isAndroid, isIOS } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { drawing } from '@/design-system/vek-icons/drawing'
import { VekButton } from '@/design-system/vek-ui'
import { outlines } from '@/icons/outlines'
import { useOpenScreen } from '@/shell/navigation'
import { textOn, useTheme } from '@/theme'
import type { ShareCarouselParams } from './shareCards'

interface ShareImagesButtonProps {
  title: string
  backgroundColor?: string
  textColor?: string
  iconColor?: string
  isLoading?: boolean
  /** Called in place of opening the carousel with `navigationParams`. */
  onCustomPress?: () => void
  navigationParams?: ShareCarouselParams
}

const GREY = '#677286'

export const ShareImagesButton = ({
  backgroundColor = '#E0E6E9',
  iconColor = textOn(backgroundColor, GREY),
  isLoading,
  navigationParams = {},
  onCustomPress,
  textColor = textOn(backgroundColor, GREY),
  title,
}: ShareImagesButtonProps) => {
  const { fontColor } = useTheme()
  const openScreen = useOpenScreen()
  return (
    <VekButton
      backgroundColor={backgroundColor}
      icon={<ShareIcon color={iconColor} height={16} width={16} />}
      loading={isLoading}
      onPress={onCustomPress ?? (() => openScreen(ScreenNames.SHARE_CAROUSEL, navigationParams))}
      title={title}
      titleStyle={{ color: textColor || fontColor.primary, marginLeft: 8 }}
      type="round"
    />
  )
}

const JOINED_DOTS =
  'M14 0a3 3 0 0 0-2.9 3.8L5.9 6.7a3 3 0 1 0 0 4.6l5.2 2.9a3 3 0 1 0 .9-1.4L6.9 9.8v-1.6L12 5.2A3 3 0 1 0 14 0z'
const BENT_ARROW = 'M18 8l-7-7v4C4 6 1 11 0 16c2.5-3.5 6-5 11-5v4z'

/** The share icon that people know from their system. */
export const ShareIcon = drawing(
  'ShareIcon',
  isIOS ? outlines.share : isAndroid ? JOINED_DOTS : BENT_ARROW,
  { viewBox: [18, 18] },
)
