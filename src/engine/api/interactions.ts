import { BaseApi, multipart } from './request'

/** Where a post or comment belongs. */
export interface FeedOptions {
  type: string
  resourceId: string
  activityId?: string
}

/** Posts, comments and pictures of the teams' feeds. */
export class InteractionsApi extends BaseApi {
  uploadImage = (form: FormData) =>
    this.api.post<{ url: string }>('/upload', { ...multipart, data: form })
  deleteImage = this.endpoint()('DELETE /image{?userId,clientId,imagePath}')
  createActivity = this.endpoint<unknown, { activity: object; feedOptions: FeedOptions }>()(
    'POST /activity',
    { body: ['activity', 'feedOptions'] },
  )
  deleteActivity = this.endpoint()('DELETE /activity/{activityId}{?feedId,userId,targetId}')
  createReaction = this.endpoint<unknown, { reaction: object; feedOptions: FeedOptions }>()(
    'POST /reaction',
    { body: ['reaction', 'feedOptions'] },
  )
  deleteReaction = this.endpoint()('DELETE /reaction/{reactionId}{?activityId}')
}
