import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Group } from '@/engine/utils/records'
import { PickerSelectField } from '@/shell/kit/PickerSelectField/PickerSelectField'
import { textOn, useRegisteredTheme } from '@/theme'
import { convertTeamsPicker } from '@/utils/groups'

interface GroupPickerProps {
  label: string
  /**
   * Shows the label above the choice. Without this, the label is the first option, shown while
   * nothing is chosen.
   */
  isLabelFloating?: boolean
  groups: Group[]
  selected?: string
  /** Called with `undefined` for the first option. */
  onChoose: (id?: string) => void
  isDisabled?: boolean
  ground?: string
}

export const GroupPicker = ({
  ground: given,
  groups,
  isDisabled,
  isLabelFloating,
  label,
  onChoose,
  selected,
}: GroupPickerProps) => {
  const { colors, fontColor } = useRegisteredTheme()
  const ground = given ?? colors.white
  const options = useMemo(
    () =>
      convertTeamsPicker(groups).map(({ label: name, value }) => ({ label: name ?? '', value })),
    [groups],
  )
  return (
    <View style={[styles.box, { backgroundColor: ground }, isDisabled && styles.disabled]}>
      <PickerSelectField<string | undefined>
        activeItem={selected}
        inputPlaceholder={isLabelFloating ? label : undefined}
        isDisabled={isDisabled}
        labelStyle={{ color: textOn(ground, fontColor.secondary) }}
        pickerItems={options}
        placeholder={{ label: isLabelFloating ? '' : label }}
        setActiveItem={onChoose}
        valueStyle={{ color: textOn(ground, fontColor.primary) }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { borderRadius: 10, width: '80%' },
  disabled: { opacity: 0.5 },
})
