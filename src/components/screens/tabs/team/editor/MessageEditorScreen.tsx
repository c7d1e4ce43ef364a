import { StyleSheet } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { CircleButton } from '@/design-system/vek-ui'
import { useGoBack } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, type ScreenProps } from '@/shell/navigation'
import { KeyboardRoom, ScreenContainer } from '@/shell/ui'
import { compose, injectUser, type InputsOf } from '@/state'
import { TeamFeedProvider } from '../feed/TeamFeedProvider'
import { TeamPostImage } from '../posts/TeamPostImage'
import { useTeamColor } from '../useTeamColor'
import { TeamImageActionBar } from './TeamImageActionBar'
import { TeamPostForm } from './TeamPostForm'
import { usePhoto } from './usePhoto'
import { usePublishing } from './usePublishing'

const wrap = compose(injectUser)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.MESSAGE_EDITOR>

/** The editor for a new post on the wall of the member's team. */
const Screen = ({ userParentGroupId = '' }: Props) => {
  const color = useTeamColor()
  const goBack = useGoBack()
  return (
    <ScreenContainer>
      <KeyboardRoom style={styles.room}>
        {/* The close button is outside the provider, which renders no children without a connection. */}
        <CircleButton backgroundColor={color} onPress={goBack} style={styles.close} type="close" />
        <TeamFeedProvider>
          <Editor userParentGroupId={userParentGroupId} />
        </TeamFeedProvider>
      </KeyboardRoom>
    </ScreenContainer>
  )
}

const Editor = ({ userParentGroupId }: { userParentGroupId: string }) => {
  const { choose, image, isImageLoading, remove } = usePhoto(userParentGroupId)
  const { isPublishing, publish } = usePublishing(userParentGroupId)
  return (
    <>
      <TeamPostForm
        imageUrl={image?.url}
        isImageLoading={isImageLoading}
        isPublishing={isPublishing}
        onPublish={publish}
      >
        <TeamPostImage
          imageUrl={image?.localUri}
          isLoading={isImageLoading}
          onDelete={remove}
          // A post that is being published still needs its photo.
          withDelete={!isPublishing}
        />
      </TeamPostForm>
      <TeamImageActionBar
        disabled={isPublishing}
        onPressCamera={() => choose('camera')}
        onPressGallery={() => choose('gallery')}
      />
    </>
  )
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  close: { height: 32, left: 20, position: 'absolute', top: 14, width: 32, zIndex: 1 },
})

export const MessageEditorScreen = defineScreen(ScreenNames.MESSAGE_EDITOR, wrap(Screen))
