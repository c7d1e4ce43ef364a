import { View } from 'react-native'
import { getValueFromDeviceType } from '@/config/platform'
import type { RankingMetric } from '@/engine/utils/records'
import { Position } from '@/icons'
import { BoldText } from '@/shell/ui'
import { useTheme } from '@/theme'

/** Shows how many places have been won or lost, beside a rank. */
export const RankProgressionBadge = ({ position }: { position?: RankingMetric }) => {
  const { available, error } = useTheme().colors
  const progression = position?.progression
  if (!progression) return null
  const isRise = progression > 0
  const color = isRise ? available : error
  return (
    <View style={{ alignItems: 'center', flexDirection: 'row', gap: 2, marginLeft: 4 }}>
      <Position color={color} direction={isRise ? 'up' : 'down'} height={10} width={10} />
      <BoldText color={color} size={16} style={{ marginTop: getValueFromDeviceType(0, 4) }}>
        {isRise ? `+${progression}` : progression}
      </BoldText>
    </View>
  )
}
