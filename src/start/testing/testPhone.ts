import AsyncStorage from '@react-native-async-storage/async-storage'
import { dayjs } from '@/config/dates'
import { changePhone } from '@/device/simulatedPhone'
import type { StickyNotification } from '@/device/foregroundServiceTypes'
import type { FeedItem, UserApp } from '@/engine/utils/records'
import { tokenOf } from '../../../local-services/requests'
import type { LoggedRequest } from '../../../local-services/switchboard'
import { idOf, services, startStore } from './sampleClub'
import { stopHealthServices } from '@/state/health/stopServices'

// Tests import this file first: modules that are loaded earlier would get a real phone's versions
// of those below.
jest.mock('@/device/appState', () => jest.requireActual('@/device/appState.web'))
jest.mock('@/device/stepStore', () => jest.requireActual('@/device/stepStore.web'))
jest.mock('@/device/foregroundService', () => jest.requireActual('@/device/foregroundService.web'))
jest.mock('@/device/androidPermissions', () =>
  jest.requireActual('@/device/androidPermissions.web'),
)

export { services, startStore }

export const [ANN, BEN, CLEO, EVE, GUS] = [1, 2, 3, 5, 7]

interface Device {
  setSteps: (day: string, count: number) => void
  addWorkout: (workout: { type: string; start: string; duration: number }) => void
  setHealthConsent: (answer: string) => void
  setAndroidPermission: (name: string, answer: string) => void
  failHealthReads: (times: number) => void
  leave: () => void
  comeBack: () => void
  fireSchedule: () => Promise<void>
  getSchedule: () => object | undefined
  getStickyNotification: () => StickyNotification | undefined
}

export const device = new Proxy({} as Device, {
  get: (_, name: keyof Device) => (globalThis as unknown as { device: Device }).device[name],
})

// Noon, so that no midnight passes unless a test wants it.
const start = dayjs().startOf('day').hour(12)

/** Returns the calendar day `offset` days after the test's first. */
export const day = (offset: number) => start.add(offset, 'day').format('YYYY-MM-DD')

/** Sets the date. Timers stay real, because requests need them. */
export const setClock = (offset: number, time = '12:00') =>
  jest.setSystemTime(new Date(`${day(offset)}T${time}`))

beforeEach(async () => {
  jest.useFakeTimers({
    now: start.valueOf(),
    doNotFake: [
      ...(['hrtime', 'nextTick', 'performance', 'queueMicrotask'] as const),
      ...(['setImmediate', 'setInterval', 'setTimeout'] as const),
      ...(['clearImmediate', 'clearInterval', 'clearTimeout'] as const),
    ],
  })
  for (const kind of ['error', 'info', 'warn'] as const)
    jest.spyOn(console, kind).mockImplementation()
  stopHealthServices()
  await AsyncStorage.clear()
  changePhone({ steps: {}, workouts: [], consent: 'granted', wasAsked: false, failingReads: 0 })
  device.comeBack()
})

afterEach(() => jest.restoreAllMocks())

export const credentialsOf = (member: number) => {
  const id = idOf('a', member)
  return { id, token: tokenOf({ _id: id }) }
}

export const connectionsPath = (member: number) => `/apps/users/${idOf('a', member)}/apps`

export const setPullDate = (member: number, app: string, offset: number) =>
  services.send(
    'PUT',
    `${connectionsPath(member)}/${app}`,
    { update: { 'pull.lastAt': start.add(offset, 'day').toISOString() } },
    credentialsOf(member).token,
  )

export const pullDayOf = async (member: number, name: string) => {
  const { data } = await services.get<{ data: UserApp[] }>(connectionsPath(member))
  const lastAt = data.find(({ app }) => app === name)?.pull?.lastAt
  return lastAt && dayjs(lastAt).format('YYYY-MM-DD')
}

/** Returns the member's latest activities from one source, oldest first. */
export const recordsOf = async (member: number, name: string) => {
  const { id, token } = credentialsOf(member)
  const { data } = await services.get<{ data: FeedItem[] }>(`/feed/feed/users/${id}`, token)
  return data
    .flatMap(item => (item.type === 'activity' ? [item.payload] : []))
    .filter(({ app }) => app?.name === name)
    .reverse()
}

/** Returns the step uploads since the last call of `forgetRequests`. */
export const posts = async () =>
  (await services.requests()).filter(({ path }) => path.endsWith('/push')) as (LoggedRequest & {
    body: { activity: { date: number; steps: number } }
  })[]

export const untilPosted = async (count: number) => {
  while ((await posts()).length < count);
}
