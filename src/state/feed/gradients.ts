import { getQelActivitiesGradientUrl } from '@/config/build'
import { fetchJson } from '@/device/fetchJson'
import { activitiesApi } from '@/engine/api'
import type { ActivityGradients } from '@/engine/utils/records'

const NO_GRADIENTS: ActivityGradients = {}
/** The longest time that a page of the feed waits for the colours, in milliseconds. */
const PATIENCE = 3000

let kept: ActivityGradients | undefined

/** Returns the colours of the sports. Never rejects: without the table, the result is empty. */
export const getActivitiesGradientFromAWS = async (): Promise<ActivityGradients> => {
  if (!kept) {
    await new Promise<void>(resolve => {
      const timer = setTimeout(resolve, PATIENCE)
      loadTable().then(() => {
        clearTimeout(timer)
        resolve()
      })
    })
  }
  return kept ?? NO_GRADIENTS
}

const loadTable = async () => {
  const address = getQelActivitiesGradientUrl()
  const request = address
    ? fetchJson<ActivityGradients>(address)
    : activitiesApi.getGradientsActivities()
  const table = await request.catch(() => undefined)
  if (table && typeof table === 'object') kept = table
}
