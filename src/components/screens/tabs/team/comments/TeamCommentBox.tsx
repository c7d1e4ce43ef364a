import { useRef, useState } from 'react'
import { Keyboard, Pressable, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useSelector } from 'react-redux'
import { LetterAvatar } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { BoldText, noFocusRing, useTransition } from '@/shell/ui'
import { getConnectedUser } from '@/state'
import { makeStyles, TextInput, useTheme } from '@/theme'
import { useGrowingField } from '../useGrowingField'

interface TeamCommentBoxProps {
  /** Resolves to whether the comment was accepted. */
  onPublishComment: (text: string) => Promise<boolean>
}

export const TeamCommentBox = ({ onPublishComment }: TeamCommentBoxProps) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const t = useTranslation()
  const { name, picture } = useSelector(getConnectedUser)
  const [text, setText] = useState('')
  // A ref instead of state, since a second press may come before the emptied field has rendered.
  const typed = useRef('')
  const write = (next: string) => setText((typed.current = next))

  const publish = async () => {
    const comment = typed.current
    if (!comment) return
    write('')
    Keyboard.dismiss()
    const isAccepted = await onPublishComment(comment)
    if (!isAccepted && !typed.current) write(comment)
  }

  const { onContentSizeChange, size } = useGrowingField(text, { least: 38, most: 120 })
  const { position } = useTransition(Boolean(text))
  const fading = useAnimatedStyle(() => ({ opacity: position.value }))
  const color = colors.primaryText
  const placeholder = t('team.tab.feed.addComments')
  return (
    <View style={styles.row}>
      <LetterAvatar overlayColor={colors.primary} size={41} source={picture} title={name} />
      <View style={styles.box}>
        <TextInput
          aria-label={placeholder}
          // Browsers use this prop in place of `submitBehavior`.
          blurOnSubmit
          multiline
          onChangeText={write}
          onContentSizeChange={onContentSizeChange}
          onSubmitEditing={Keyboard.dismiss}
          placeholder={placeholder}
          placeholderTextColor={color}
          returnKeyType="done"
          style={[styles.field, noFocusRing, size]}
          submitBehavior="blurAndSubmit"
          value={text}
        />
        <Animated.View aria-hidden={!text} style={fading}>
          <Pressable disabled={!text} onPress={publish} role="button" style={styles.publish}>
            <BoldText color={color} size={12}>
              {t('team.tab.feed.publish').toUpperCase()}
            </BoldText>
          </Pressable>
        </Animated.View>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ colors, fontBody2, fontColor }) => ({
  row: { alignItems: 'flex-end', flexDirection: 'row', gap: 10 },
  box: {
    alignItems: 'flex-end',
    backgroundColor: colors.grey20,
    borderColor: colors.grey40,
    borderRadius: 20,
    borderWidth: 1,
    flex: 1,
    flexDirection: 'row',
    minHeight: 40,
  },
  field: {
    ...fontBody2,
    color: fontColor.primary,
    flex: 1,
    paddingLeft: 14,
    paddingBottom: 9,
    paddingTop: 9,
  },
  publish: { justifyContent: 'center', minHeight: 38, paddingHorizontal: 12 },
}))
