import {
  activityUtils as live,
  makeActivityTables,
  makeDisplayers,
  type Displayer,
} from '../activity'
import { getNumberFormatter, type formatNumber as formatNumberToday } from '../numbers'

/** Unlike the live `formatNumber`, keeps narrow no-break spaces and throws if `Intl` throws. */
export const formatNumber: typeof formatNumberToday = (value, options) =>
  value === undefined || value === null ? '-' : getNumberFormatter(options).format(value)

const rows = makeDisplayers(formatNumber)
const duration: typeof rows.duration = input =>
  rows.duration({ ...input, durationFormat: undefined })
const tables = makeActivityTables({ ...rows, duration })
const { pushes, ...displayers } = { ...rows, duration }

const activityDetailsConfig = {
  ...tables.activityDetailsConfig,
  activityDetailsConfigs: withoutWheels(tables.activityDetailsConfig.activityDetailsConfigs),
}
const activityDescriptionConfig = {
  ...tables.activityDescriptionConfig,
  activityDescriptionConfigs: withoutWheels(
    tables.activityDescriptionConfig.activityDescriptionConfigs,
  ),
}

export const activityUtils = {
  ...live,
  displayers,
  activityDetailsConfig,
  activityDescriptionConfig,
  getActivityDetails: (options: Parameters<typeof live.getActivityDetails>[0]) =>
    live.getActivityDetails({
      configs: activityDetailsConfig.activityDetailsConfigs,
      defaultConfig: activityDetailsConfig.defaultDisplayedConfig,
      ...options,
    }),
  getActivityDescription: (options: Parameters<typeof live.getActivityDescription>[0]) =>
    live.getActivityDescription({
      configs: activityDescriptionConfig.activityDescriptionConfigs,
      defaultConfig: activityDescriptionConfig.defaultDescriptionConfig,
      ...options,
    }),
}

/** Removes the handbike and wheelchair sports, which have no rows of their own in older widgets. */
function withoutWheels<Table extends object>({
  Handbike,
  RunWheelchair,
  WalkWheelchair,
  Wheelchair,
  ...table
}: Table & Partial<Record<string, Displayer[]>>) {
  return table
}
