import { useTranslation } from '@/i18n'
import { GroupPicker } from './GroupPicker'
import type { Level } from './useGroupLevels'

interface LevelPickersProps {
  levels: Level[]
  onChoose: (level: Level, id?: string) => unknown
  areLabelsFloating?: boolean
  ground?: string
}

/** Shows one picker for each level. A picker is disabled until the level above has a choice. */
export const LevelPickers = ({
  areLabelsFloating,
  ground,
  levels,
  onChoose,
}: LevelPickersProps) => {
  const t = useTranslation()
  return levels.map(level => (
    <GroupPicker
      key={level.key}
      ground={ground}
      groups={level.child}
      isDisabled={!level.activated}
      isLabelFloating={areLabelsFloating}
      label={t(level.label)}
      onChoose={id => void onChoose(level, id)}
      selected={level.selected}
    />
  ))
}
