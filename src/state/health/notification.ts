import { isAndroid } from '@/config/platform'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { ForegroundService } from '@/device/foregroundService'
import { getDeviceLocale } from '@/device/locale'
import type { StepDay } from '@/device/stepStoreTypes'
import { storage } from '@/device/storage'
import { i18n } from '@/i18n'
import {
  getStepsForegroundNotificationWording,
  startForegroundService,
} from '@/utils/stepNotification'
import { getToday } from './ranges'

/** What the notification shows. It is stored, since the notification outlives the process. */
interface ShownCount {
  day: string
  steps?: number
  /** It comes from the phone, and so is at least as new as the server's. */
  isRead?: boolean
}

const { APP_LANGUAGE, SHOWN_STEPS } = AsyncStorageConstants

/** Shows today's count from what the phone has read. A count of an earlier day never stays. */
export const updateForegroundService = (days: StepDay[] = []): Promise<void> =>
  show(shown => {
    const steps = days.find(({ date }) => date === shown.day)?.value
    return steps ? { day: shown.day, steps, isRead: true } : shown
  }, true)

/** Shows the server's count while the phone has none for today. */
export const showFeedSteps = ({ date, steps }: { date?: string; steps?: number }): Promise<void> =>
  show(shown => (!shown.isRead && date?.startsWith(shown.day) ? { ...shown, steps } : shown))

export const isShownCountOutdated = async (): Promise<boolean> => {
  const shown = await readShown().catch(() => undefined)
  return Boolean(shown) && shown?.day !== getToday()
}

export const removeNotification = (): Promise<void> => {
  removals++
  return inTurn(async () => {
    await ForegroundService.stopService()
    await storage.removeItem(SHOWN_STEPS)
  })
}

let removals = 0
let lastTurn = Promise.resolve()

/** One change after the other, or a slow one would bring back what a later one has removed. */
const inTurn = (change: () => Promise<void>) => {
  if (isAndroid) lastTurn = lastTurn.then(change).catch(error => console.error(error))
  return lastTurn
}

const show = async (choose: (shownToday: ShownCount) => ShownCount, isUpdate?: boolean) => {
  const removalsBefore = removals
  const t = await getTranslator()
  await inTurn(async () => {
    const day = getToday()
    const shown = await readShown()
    const count = choose(shown?.day === day ? shown : { day })
    const wording = getStepsForegroundNotificationWording(count.steps)
    if (removals !== removalsBefore || t(wording) === wording) return
    await startForegroundService({ hasAndroidStepTracker: true, steps: count.steps, isUpdate, t })
    await storage.setItem(SHOWN_STEPS, JSON.stringify(count))
  })
}

const readShown = async () =>
  JSON.parse((await storage.getItem(SHOWN_STEPS)) ?? 'null') as ShownCount | null

/** A process that was started for the background task has no texts. */
const getTranslator = async () => {
  if (i18n.hasTexts()) return i18n.t
  const language = await storage.getItem(APP_LANGUAGE).catch(() => null)
  return i18n.loadTranslator(language || getDeviceLocale('lang'))
}
