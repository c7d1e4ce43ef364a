import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Tag } from '@/design-system/vek-ui'
import { getAllowedSorts, type FilterSection } from '@/engine/utils/filters'
import { BoldText } from '@/shell/ui'
import { textOn, useTheme } from '@/theme'
import { useFilterColors } from '../useFilterColors'
import { isOfMembers } from '../view/setUp'

interface SectionProps {
  content: FilterSection
  selected?: string
  onChange: (key: FilterSection['key'], value: string) => void
}

export const TitledSection = ({ children, title }: { children: ReactNode; title: string }) => (
  <View aria-label={title} role="group" style={styles.section}>
    <BoldText role="heading" size={16}>
      {title}
    </BoldText>
    {children}
  </View>
)

const TagSection = ({ content: { key, label, options }, onChange, selected }: SectionProps) => {
  const { colors, fontBold } = useTheme()
  const { ground } = useFilterColors()
  const chosen = { bgColor: ground, borderColor: ground, color: textOn(ground) }
  const other = { bgColor: colors.white, borderColor: colors.grey40, color: colors.grey80 }
  return (
    <TitledSection title={label}>
      <View role="radiogroup" style={styles.tags}>
        {options
          .filter(({ isEnabled }) => isEnabled)
          .map(({ label: text, value }) => (
            <Tag
              key={value}
              {...(value === selected ? chosen : { ...other, onPress: () => onChange(key, value) })}
              isChosen={value === selected}
              fontFamily={fontBold.fontFamily}
              fontSize={14}
              fontWeight={fontBold.fontWeight}
              text={text}
            />
          ))}
      </View>
    </TitledSection>
  )
}

export const GroupingFilter = (props: SectionProps) =>
  props.content.options.length > 1 ? <TagSection {...props} /> : null

export const PeriodFilter = TagSection

/** Offers the metrics that the sport has. */
export const SortFilter = ({
  content,
  selectedSport,
  sortRestrictionsFromSport: table,
  ...props
}: SectionProps & {
  selectedSport?: string
  sortRestrictionsFromSport?: Record<string, readonly string[]>
}) => {
  const allowed = table && getAllowedSorts(selectedSport, table)
  const options = content.options.filter(({ key }) => !allowed || allowed.includes(key))
  return <TagSection {...props} content={{ ...content, options }} />
}

/** Only for rankings of groups, whose score can also count per member. */
export const CalculationMethodFilter = ({
  selectedGrouping,
  ...props
}: SectionProps & { selectedGrouping?: string }) =>
  isOfMembers(selectedGrouping) ? null : <TagSection {...props} />

const styles = StyleSheet.create({
  section: { gap: 12 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
})
