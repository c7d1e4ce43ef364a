import { dayjs } from '@/config/dates'
import type { ManualActivityFeature } from '@/engine/utils/records'
import {
  getPickerConfigFromActivityType,
  getPickerDates,
  getVandrelActivitiesType,
  type PickerConfig,
} from '@/utils/pickers'

export type Field = Omit<PickerConfig, 'value'>
export type FormValues = Record<string, string | number>

/** Whether a field has its value. A flat run has a climb of 0, but none has a distance of 0. */
export const isChosen = (id: Field['id'], value?: string | number) =>
  Boolean(value) || (id === 'climb' && value === 0)

const DAYS_BACK = 30

/** Returns the fields of the form: the day, the sport, and what the client asks about that sport. */
export const getFields = ({
  joinedAt,
  measurementSystem,
  settings,
  type,
  types,
}: {
  joinedAt?: string
  measurementSystem?: string
  settings?: Record<string, ManualActivityFeature>
  type?: string
  types?: string[]
}): Field[] => [
  {
    id: 'date',
    title: 'vek-ui.picker.date',
    data: getPickerDates({
      startDate: dayjs().subtract(DAYS_BACK, 'day').startOf('day'),
      type: 'LL',
      createdAt: dayjs(joinedAt || undefined).startOf('day'),
    }),
  },
  { id: 'type', title: 'vek-ui.picker.type.title', data: getVandrelActivitiesType(types ?? []) },
  ...getPickerConfigFromActivityType(settings, type, measurementSystem),
]
