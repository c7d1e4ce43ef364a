import { useRef, useState, type ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import {
  selectImageFromGallery,
  startCamera,
  type PickedImage,
} from '@/shell/kit/imagePicker/imagePicker'
import { useOpenScreen } from '@/shell/navigation'
import { injectUpdateUser, showSnackBar, useQelDispatch, type InputsOf } from '@/state'
import { ProfilePictureSheet } from './ProfilePictureSheet'

interface ProfilePictureProps extends InputsOf<typeof injectUpdateUser> {
  isCurrentUser: boolean
  profileImage?: string
  /** True while a picture is being uploaded. */
  isLoading: boolean
  setLoading: (isLoading: boolean) => void
  containerStyle: StyleProp<ViewStyle>
  children: ReactNode
}

/** A press changes the member's own picture, and enlarges that of another member. */
export const ProfilePicture = injectUpdateUser((props: ProfilePictureProps) => {
  const { children, containerStyle, isCurrentUser, isLoading, profileImage } = props
  const { setLoading, uploadUserImage } = props
  const t = useTranslation()
  const dispatch = useQelDispatch()
  const open = useOpenScreen()
  const [isSheetVisible, setIsSheetVisible] = useState(false)
  // The sheet stays open under the picker, so a second press can have opened another picker. Only
  // one of them may upload.
  const isUploading = useRef(false)

  const change = async (pick: () => Promise<PickedImage>) => {
    const photo = await pick().catch(() => undefined)
    if (!photo || isUploading.current) return
    isUploading.current = true
    setLoading(true)
    setIsSheetVisible(false)
    await uploadUserImage({ ...photo, type: photo.type ?? 'image/jpeg' }).catch(() => {
      setIsSheetVisible(true)
      dispatch(
        showSnackBar({ type: 'error', title: t('global.error'), duration: 3000, rightAction: {} }),
      )
    })
    isUploading.current = false
    setLoading(false)
  }

  const press = () => {
    if (isCurrentUser) setIsSheetVisible(true)
    else if (profileImage) open(ScreenNames.IMAGE_PREVIEW, { imageSource: profileImage })
  }

  return (
    <>
      <Pressable
        aria-label={t(isCurrentUser ? 'profile.stats.modify_profile_picture' : 'profile.picture')}
        disabled={isCurrentUser ? isLoading : !profileImage}
        onPress={press}
        role="button"
        style={containerStyle}
      >
        {children}
      </Pressable>
      <ProfilePictureSheet
        isVisible={isSheetVisible}
        onClose={() => setIsSheetVisible(false)}
        onPressCamera={() => change(startCamera)}
        onPressGallery={() => change(selectImageFromGallery)}
      />
    </>
  )
})
