import { getEnvironment } from '@/config/build'
import { appendFile } from '@/device/formFile'
import type { PickedImage } from '@/device/imagePickerTypes'
import { interactionsApi } from '@/engine/api'

// Posts and comments live in the activity feed. The interactions service keeps their pictures and
// a record of what was written.

interface Upload {
  userId: string
  clientId: string
  parentGroupId: string
  imageResponse: PickedImage
}

/** Uploads a picture. Returns its URL as `url`, or undefined after a failure. */
export const uploadImageForInteraction = async (upload = {} as Upload) => {
  try {
    const { userId, clientId, parentGroupId, imageResponse } = upload
    const { uri, fileName, type = 'image/jpeg', file } = imageResponse
    const shortId = Math.random().toString(36).slice(2, 12)
    const form = new FormData()
    form.append('userId', userId)
    form.append('shortId', shortId)
    form.append('uploadPath', `teamInteractions/${parentGroupId}`)
    form.append('clientId', clientId)
    await appendFile(form, 'image', { uri, name: fileName || `${shortId}.jpg`, type, file })
    const { request } = await interactionsApi.uploadImage(form)
    return await request
  } catch (error) {
    console.error('ERROR UPLOADING IMAGE', error)
    return undefined
  }
}

/** Deletes a post. Returns undefined only after a failure. */
export const removeActivityRequest = async (post: {
  activityId: string
  feedId?: string
  userId?: string
  targetId?: string
}): Promise<object | undefined> => {
  try {
    const { request } = await interactionsApi.deleteActivity(post)
    return (await request) || {}
  } catch (error) {
    console.error('ERROR DELETE ACTIVITY', error)
    return undefined
  }
}

/** Deletes a picture that was uploaded for this client. Ignores any other URL. */
export const deleteImageRequest = async ({
  userId,
  clientId,
  imageUrl,
}: {
  userId: string
  clientId: string
  imageUrl?: string
}) => {
  if (typeof imageUrl !== 'string') return undefined
  const folder = getEnvironment() === 'production' ? 'production' : 'staging'
  const [, imagePath] = imageUrl.split(`${clientId}/${folder}/`)
  return imagePath ? interactionsApi.deleteImage({ userId, clientId, imagePath }) : undefined
}

interface InFeed {
  type?: string
  userParentGroupId: string
}

export const createActivityInteractionApi = ({
  activity,
  type = 'group',
  userParentGroupId,
}: InFeed & { activity: object }) =>
  interactionsApi.createActivity({ activity, feedOptions: { type, resourceId: userParentGroupId } })

export const createReactionInteractionApi = ({
  commentText,
  type = 'group',
  activity,
  userParentGroupId,
}: InFeed & { commentText: string; activity: { id: string; actor?: unknown } }) =>
  interactionsApi.createReaction({
    reaction: {
      actor: activity.actor,
      object: commentText,
      time: new Date().toISOString().replace(/\.\d+Z$/, 'Z'),
    },
    feedOptions: { activityId: activity.id, type, resourceId: userParentGroupId },
  })
