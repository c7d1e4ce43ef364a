import { appPackage } from '@/config/package'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { clientsApi } from '@/engine/api'
import type { Client } from '@/engine/utils/records'
import { initAppLanguage } from '@/i18n'
import {
  configureAdjustService,
  mayTrackerStart,
  mixpanelParams,
  MixpanelService,
} from '@/tracking'
import { getCookiesFromStorage } from '@/utils/privacyConsent'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk } from '../getQelStore'
import { createFailureSeries } from '../shared/failureSeries'
import type { ClientAction } from './reducer'
import { getAllowedTrackers } from './selectors'

interface ClientRequest {
  /** Defaults to the client of the chosen country. */
  clientId?: string
  /**
   * Configures the services with the server's record even if the stored one has already done so.
   */
  forceReconfigureServices?: boolean
}

/** Applies the stored client record, then the server's. Never rejects. */
export const setClient =
  ({ clientId, forceReconfigureServices = false }: ClientRequest = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = (clientId ?? getStoreClientId(getState())) as string
    lastAskedFor = id
    const signOutsBefore = signOuts
    /** False once another client has been requested, for example for another country. */
    const isWanted = () => id === lastAskedFor

    dispatch({ type: 'RETRIEVE_CLIENT' })
    const stored = await dispatch(applyStoredClient(id, isWanted))
    if (!isWanted()) return
    if (stored) await dispatch(configureServices(stored))

    dispatch({ type: 'SET_CLIENT_REQUEST' })
    try {
      const { request } = await clientsApi.getClient({ id })
      const client = await request
      if (!isWanted()) return
      if (!client?._id) throw new Error('The answer is no client')
      // Applied before it is stored: a record that makes the reducer throw would do so again at
      // every start.
      dispatch({ type: 'SET_CLIENT_SUCCESS', client } satisfies ClientAction)
      failures.end()
      if (signOutsBefore === signOuts) await keep(client)
      if (!isWanted() || (stored && !forceReconfigureServices)) return
      await dispatch(configureServices(client))
    } catch (error) {
      if (!isWanted()) return
      console.error('Error fetching client', error)
      dispatch({ type: 'SET_CLIENT_ERROR' } satisfies ClientAction)
      // A refused request rejects with a plain object, which would not say in the report what has
      // failed.
      failures.report(new Error('Error fetching client'), { extra: { error } })
    }
  }

/** Starts the services that depend on the client: the translations and the allowed trackers. */
export const configureServices =
  ({ _id, crm }: Client): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const allowedTrackers = getAllowedTrackers(getState())
      const consent = await getCookiesFromStorage()
      await dispatch(initAppLanguage())

      const appToken = crm?.adjust?.appToken
      if (appToken && mayTrackerStart({ tracker: 'adjust', consent, allowedTrackers })) {
        void configureAdjustService(appToken)(dispatch as (action: unknown) => unknown)
      }
      if (mayTrackerStart({ tracker: 'mixpanel', consent, allowedTrackers })) {
        MixpanelService.registerSuperPropertiesToTop({
          [mixpanelParams.CLIENT_ID]: _id,
          [mixpanelParams.PLATFORM_TYPE]: 'app',
          [mixpanelParams.DEVICE_TYPE]: 'mobile',
          [mixpanelParams.QEL_VERSION]: appPackage.version,
        })
        void MixpanelService.init()
      }
    } catch (error) {
      console.error('Error on configureServices', error)
    }
  }

/**
 * Removes the stored client record at a sign-out, and prevents a pending load from storing a new
 * one.
 */
export const forgetClient = () => {
  signOuts++
  return storage.removeItem(AsyncStorageConstants.CLIENT)
}

let lastAskedFor: string | undefined
let signOuts = 0
const failures = createFailureSeries()

/**
 * Applies the stored client record and returns it, unless it belongs to another country's client.
 */
const applyStoredClient =
  (id: string, isWanted: () => boolean): AppThunk<Promise<Client | undefined>> =>
  async dispatch => {
    try {
      const stored = await storage.getItem(AsyncStorageConstants.CLIENT)
      const client = stored ? (JSON.parse(stored) as Client | null) : undefined
      if (client?._id !== id || !isWanted()) return undefined
      dispatch({ type: 'RETRIEVE_CLIENT_SUCCESS', client } satisfies ClientAction)
      return client
    } catch (error) {
      console.error('Error get client from storage', error)
      dispatch({ type: 'RETRIEVE_CLIENT_ERROR' })
    }
  }

const keep = async (client: Client) => {
  try {
    await storage.setItem(AsyncStorageConstants.CLIENT, JSON.stringify(client))
  } catch (error) {
    console.error('Error save client', error)
  }
}
