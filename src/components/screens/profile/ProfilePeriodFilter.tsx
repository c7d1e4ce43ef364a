import { StyleSheet, View } from 'react-native'
import { FilterItem } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'
import { Entrance } from './Entrance'

export type Period = 'month' | 'year'

interface ProfilePeriodFilterProps {
  selected: Period
  /** Also called for a press on the period that is already selected. */
  onChange: (period: Period) => void
}

export const ProfilePeriodFilter = ({ onChange, selected }: ProfilePeriodFilterProps) => {
  const { grey80, primaryText } = useTheme().colors
  const t = useTranslation()
  return (
    <Entrance x={-30}>
      <View role="tablist" style={styles.tabs}>
        {(['month', 'year'] as const).map(period => (
          <FilterItem
            key={period}
            isSelected={period === selected}
            onPress={() => onChange(period)}
            title={t(`profile.tab.${period}`)}
            titleStyle={{ color: period === selected ? primaryText : grey80, letterSpacing: 0 }}
          />
        ))}
      </View>
    </Entrance>
  )
}

const styles = StyleSheet.create({ tabs: { flexDirection: 'row', marginVertical: 12 } })
