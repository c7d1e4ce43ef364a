import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ChevronIcon } from '@/shell/kit/FormInput/fieldDrawings'
import { ScalePressable } from '@/shell/kit/ScalePressable/ScalePressable'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'

interface HubSectionCardProps {
  title: string
  subtitle: string
  icon?: ReactNode
  onPress?: () => void
}

export const HubSectionCard = ({
  icon,
  onPress = () => {},
  subtitle,
  title,
}: HubSectionCardProps) => {
  const styles = useStyles()
  const { colors } = useTheme()
  return (
    <ScalePressable activeScale={0.95} onPress={onPress} style={styles.card}>
      {icon ? <View style={styles.icon}>{icon}</View> : null}
      <View style={styles.texts}>
        <BoldText size={16}>{title}</BoldText>
        <RegularText color={colors.grey80} numberOfLines={2}>
          {subtitle}
        </RegularText>
      </View>
      <View style={styles.chevron}>
        <ChevronIcon color={colors.grey40} />
      </View>
    </ScalePressable>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.grey40,
    borderRadius: 10,
    borderWidth: 1,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.08)',
    flexDirection: 'row',
    gap: 12,
    minHeight: 88,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  icon: { height: 60, width: 60 },
  texts: { flex: 1, gap: 8 },
  chevron: { height: 20, transform: [{ rotate: '-90deg' }], width: 20 },
}))
