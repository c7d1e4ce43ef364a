import { View } from 'react-native'
import { drawing } from '@/design-system/vek-icons/drawing'
import { RANKS } from '@/engine/utils/constants'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'

/** Shown beside the name of a group's ambassador. Renders nothing for any other role. */
export const AmbassadorBadge = ({ rank, size }: { rank?: string; size: number }) => {
  const { colors } = useTheme()
  const t = useTranslation()
  if (rank !== RANKS.AMBASSADOR) return null
  return (
    <View accessible aria-label={t('ds-rankings.ambassador')} role="img">
      <AmbassadorMark color={colors.primary} height={size} width={size} />
    </View>
  )
}

/** A shield with a star cut out. */
export const AmbassadorMark = drawing(
  'AmbassadorMark',
  'M12 2l8 3v6.5c0 4.8-3.2 8.6-8 10.5c-4.8-1.9-8-5.7-8-10.5v-6.5zM12 6.5l-1.5 3.2l-3.4.4l2.5 2.4l-.7 3.4l3.1-1.7l3.1 1.7l-.7-3.4l2.5-2.4l-3.4-.4z',
)
