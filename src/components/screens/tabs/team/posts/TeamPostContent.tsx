import { Pressable, type PressableProps } from 'react-native'
import { longPressKeys } from '@/device/longPressKeys'
import { useTranslation } from '@/i18n'
import { makeStyles, Text } from '@/theme'
import { TeamPostImage } from './TeamPostImage'

interface TeamPostContentProps {
  message?: string
  imageSource?: string
  /** True for the member's own post or comment. */
  isEditable: boolean
  onEdit?: () => void
  onPressImage?: () => void
}

export const TeamPostContent = ({
  imageSource,
  isEditable,
  message,
  onEdit,
  onPressImage,
}: TeamPostContentProps) => {
  const styles = useStyles()
  const t = useTranslation()
  // Screen readers get the long press as an action.
  const editing: PressableProps | undefined =
    isEditable && onEdit
      ? {
          accessibilityActions: [{ name: 'delete', label: t('team.tab.feed.deleteMessage') }],
          onAccessibilityAction: () => onEdit(),
          onLongPress: () => onEdit(),
          ...longPressKeys(onEdit),
        }
      : undefined
  const hasText = typeof message === 'string' && message !== '' && message !== ' '
  const text = <Text style={styles.message}>{message}</Text>
  return (
    <>
      {hasText && (editing ? <Pressable {...editing}>{text}</Pressable> : text)}
      {imageSource ? (
        <Pressable
          aria-label={t('team.tab.feed.photo')}
          onLongPress={() => isEditable || onPressImage?.()}
          onPress={() => onPressImage?.()}
          role="button"
          {...editing}
        >
          <TeamPostImage imageUrl={imageSource} />
        </Pressable>
      ) : null}
    </>
  )
}

const useStyles = makeStyles(({ fontBody1, fontColor }) => ({
  message: { ...fontBody1, color: fontColor.primary },
}))
