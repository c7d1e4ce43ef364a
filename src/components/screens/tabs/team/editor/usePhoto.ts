import { useState } from 'react'
import { i18n } from '@/i18n'
import { selectImageFromGallery, startCamera } from '@/shell/kit/imagePicker/imagePicker'
import {
  deleteImageRequest,
  showSnackBar,
  uploadImageForInteraction,
  useQelDispatch,
} from '@/state'
import { useLatestGuard } from '@/utils/hooks'
import { inBackground } from '../feed/inBackground'
import { useTeamFeed } from '../feed/TeamFeedProvider'

interface AttachedImage {
  /** The file on the phone, for the preview. */
  localUri: string
  /** The URL on the server, for the post. */
  url: string
}

/**
 * Uploads the photo of a new post as soon as it is chosen. Only the photo that was chosen last
 * counts.
 */
export const usePhoto = (parentGroupId: string) => {
  const { feedGroup: clientId, userId } = useTeamFeed()
  const dispatch = useQelDispatch()
  const [image, setImage] = useState<AttachedImage>()
  const [isImageLoading, setIsImageLoading] = useState(false)
  const uploads = useLatestGuard()

  const choose = async (source: 'camera' | 'gallery') => {
    const pick = source === 'camera' ? startCamera : selectImageFromGallery
    const imageResponse = await pick().catch(error => console.warn('Error uploading image', error))
    if (!imageResponse) return

    const isLatest = uploads.begin()
    setIsImageLoading(true)
    const answer = await uploadImageForInteraction({
      userId,
      clientId,
      parentGroupId,
      imageResponse,
    })
    if (!isLatest()) return
    setIsImageLoading(false)
    if (answer?.url) setImage({ localUri: imageResponse.uri, url: answer.url })
    else dispatch(showSnackBar({ type: 'error', title: i18n.t('global.error') }))
  }

  const remove = () => {
    inBackground(deleteImageRequest({ userId, clientId, imageUrl: image?.url }))
    setImage(undefined)
  }

  return { image, isImageLoading, choose, remove }
}
