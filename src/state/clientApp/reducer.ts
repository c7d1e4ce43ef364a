import { keepEqual } from '@/engine/utils/keepEqual'
import { readList } from '@/engine/utils/readList'
import type { Client, ClientFeatures, UserDevice } from '@/engine/utils/records'
import { withoutNullsInside } from '@/engine/utils/values'
import { createReducer } from '../shared/createReducer'

type KeptFields =
  | 'activitiesType'
  | 'display'
  | 'features'
  | 'supportedApps'
  | 'supportedLanguages'
  | 'supportedMeasurementSystems'
  | 'vandrelActivitiesType'

/** The last applied record of the client that the member belongs to. */
export interface ClientAppState extends Required<Pick<Client, KeptFields>> {
  /** Undefined until a record has been applied. */
  _id?: string
  url?: string | null
  /** `device` describes this phone, once the attribution service has returned its advertising id. */
  crm?: { adjust?: { appToken?: string; device?: Partial<UserDevice> } }
  /** Whether a record has been applied or its request has failed. */
  isInit: boolean
}

export type ClientAction =
  | { type: 'RETRIEVE_CLIENT_SUCCESS' | 'SET_CLIENT_SUCCESS'; client: Partial<Client> }
  | { type: 'SET_CLIENT_ERROR' }
  | { type: 'SET_DEVICE_ID_SUCCESS'; device: UserDevice }

export const initialState: ClientAppState = {
  activitiesType: [],
  supportedApps: {},
  features: {},
  display: {},
  url: null,
  supportedMeasurementSystems: {},
  supportedLanguages: {},
  vandrelActivitiesType: [],
  crm: { adjust: { device: {} } },
  isInit: false,
}

const applyRecord = (
  state: ClientAppState,
  { client }: { client: Partial<Client> },
): ClientAppState =>
  keepEqual(state, {
    ...state,
    _id: client._id,
    activitiesType: client.activitiesType?.map(type => type.toLowerCase()) ?? [],
    supportedApps: client.supportedApps ?? {},
    features: readFeatures(client.features ?? {}),
    display: client.display ?? {},
    url: client.url,
    supportedMeasurementSystems: client.supportedMeasurementSystems ?? {},
    supportedLanguages: client.supportedLanguages ?? {},
    vandrelActivitiesType: readList(client.vandrelActivitiesType ?? []),
    crm: withHeldDevice(client.crm, state.crm?.adjust?.device),
    isInit: true,
  })

/** The contexts keep their nulls, with which a client takes back settings of the edition. */
const readFeatures = ({ app, ...features }: ClientFeatures): ClientFeatures => ({
  ...features,
  ...(app && { app: { ...app, moreFeatures: withoutNullsInside(app.moreFeatures) } }),
})

/** Keeps the phone's advertising id when a new record is applied, since records lack it. */
const withHeldDevice = (crm: ClientAppState['crm'], held?: Partial<UserDevice>) =>
  held?.id && !crm?.adjust?.device?.id ? layDevice(crm, held) : crm

const layDevice = (crm: ClientAppState['crm'], device: Partial<UserDevice>) => ({
  ...crm,
  adjust: { ...crm?.adjust, device },
})

export const clientAppReducer = createReducer<ClientAppState, ClientAction>(initialState, {
  RETRIEVE_CLIENT_SUCCESS: applyRecord,
  SET_CLIENT_SUCCESS: applyRecord,
  SET_CLIENT_ERROR: state => (state.isInit ? state : { ...state, isInit: true }),
  SET_DEVICE_ID_SUCCESS: (state, { device }) => ({ ...state, crm: layDevice(state.crm, device) }),
})
