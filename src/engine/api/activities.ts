import { getBuildValue } from '@/config/build'
import { fetchJson } from '@/device/fetchJson'
import type {
  ActivityGradients,
  ActivityRecord,
  ManualActivityPermissions,
  PageMeta,
  PushedActivity,
} from '@/engine/utils/records'

import { BaseApi, multipart } from './request'
import { fillPath } from './route'

type Sent = { activity: PushedActivity }

export class ActivitiesApi extends BaseApi {
  getActivities = this.endpoint<{ data: ActivityRecord[]; metadata?: PageMeta }>()(
    'GET users/{userId}/activities{?clientId,skip,limit,startAt,endAt,search}',
    { list: 'data' },
  )
  replay = this.endpoint<unknown, { query: object }>()('POST activities/replay-flow', {
    body: ['query'],
  })
  replayActivity = ({ activityId }: { activityId: string }) =>
    this.replay({ query: { _id: activityId } })
  createActivity = this.endpoint<unknown, Sent>()('POST activities{?userId,clientId}', {
    body: ['activity'],
  })
  editActivity = async ({ activity, userId }: { activity: ActivityRecord; userId: string }) =>
    this.api.put(fillPath('users/{userId}/activities/{_id}', { userId, _id: activity._id }), {
      params: { userId },
      data: { activity },
    })
  deleteActivity = this.endpoint()('DELETE users/{userId}/activities/{activityId}')
  uploadActivity = (form: FormData) =>
    this.api.post('apps/import/push', { ...multipart, data: form })
  /** Loads a static file, so the request has no headers and no token. */
  getGradientsActivities = () =>
    fetchJson<ActivityGradients>(
      `${getBuildValue('ASSETS_URL')}/qel/static/json/activities-gradient.json`,
    )
  createPushProviderActivity = this.endpoint<unknown, Sent>()(
    'POST apps/{app}/push{?userId,clientId}',
    { body: ['activity'] },
  )
  canCreateActivity = this.endpoint<ManualActivityPermissions>()(
    'GET /users/{userId}/activities/manual',
  )
}
