import { env, getEnvironment } from '@/config/build'
import { ImagesApi } from '@/engine/api'
import { getToken } from '@/utils/credentials'

/** Uploads the picture in `payload` to the image store. Returns undefined if that fails. */
export const uploadImageToS3Bucket = async (
  clientId: string,
  payload: FormData,
  bucket = 'qel-assets',
): Promise<unknown> => {
  try {
    const images = new ImagesApi(env.API_PATH[getEnvironment()], { authorization: getToken })
    payload.append('bucket', bucket)
    payload.append('destination', Math.random().toString(36).slice(2, 12))
    const { request } = await images.postImage({ clientId, payload })
    return await request
  } catch (error) {
    console.warn('Error upload image', error)
  }
}
