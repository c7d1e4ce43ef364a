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

/**
 * The count that the notification shows. It is stored, since the notification outlives the process.
 */
interface ShownCount {
  day: string
  steps?: number
  /** Whether the count was read on the phone, which makes it at least as recent as the server's. */
  isRead?: boolean
}

const { APP_LANGUAGE, SHOWN_STEPS } = AsyncStorageConstants

/** Shows today's steps as read on the phone. A count from an earlier day is always removed. */
export const updateForegroundService = (days: StepDay[] = []): Promise<void> =>
  show(shown => {
    const steps = days.find(({ date }) => date === shown.day)?.value
    return steps ? { day: shown.day, steps, isRead: true } : shown
  }, true)

/** Shows the server's count for today, unless one was read on the phone. */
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

/**
 * Runs one change after the other. Otherwise a slow update could show the notification again after
 * it was removed.
 */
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

/**
 * Loads the translations if necessary, since a process started for the background task has none.
 */
const getTranslator = async () => {
  if (i18n.hasTexts()) return i18n.t
  const language = await storage.getItem(APP_LANGUAGE).catch(() => null)
  return i18n.loadTranslator(language || getDeviceLocale('lang'))
}
