import { useState, type ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { useSelector } from 'react-redux'
import { isIOS } from '@/config/platform'
import { LetterAvatar, VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { growsWithText, noFocusRing } from '@/shell/ui'
import { getConnectedUser } from '@/state'
import { getThemeToken, makeStyles, TextInput, textOn, useTheme } from '@/theme'
import { useGrowingField } from '../useGrowingField'
import { useTeamColor } from '../useTeamColor'

interface TeamPostFormProps {
  /** The URL of the uploaded photo. */
  imageUrl?: string
  isImageLoading: boolean
  isPublishing: boolean
  onPublish: (content: { text: string; image?: string }) => void
  /** Shown below the text field. */
  children: ReactNode
}

export const TeamPostForm = ({
  children,
  imageUrl,
  isImageLoading,
  isPublishing,
  onPublish,
}: TeamPostFormProps) => {
  const styles = useStyles()
  const theme = useTheme()
  const { constWhite, grey60, primary } = theme.colors
  const teamColor = useTeamColor()
  const t = useTranslation()
  const { name, picture } = useSelector(getConnectedUser)
  const [text, setText] = useState('')
  const { onContentSizeChange, size } = useGrowingField(text, {
    least: 45,
    most: growsWithText ? undefined : 200,
  })

  const isEnabled = !isImageLoading && Boolean(text.trim() || imageUrl)
  const placeholder = t('team.tab.feed.postMessage')
  return (
    <>
      <View style={styles.top}>
        <VekButton
          backgroundColor={primary}
          backgroundColorDisabled={primary}
          buttonStyle={[styles.publish, !isEnabled && styles.disabled]}
          disabled={!isEnabled}
          disabledTitleStyle={{ color: textOn(primary, constWhite) }}
          loading={isPublishing}
          onPress={() => onPublish({ text: text.trim(), image: imageUrl })}
          title={t('team.tab.feed.publish').toUpperCase()}
          titleStyle={{
            color: textOn(primary, getThemeToken(theme, 'teamHub.themeColor', constWhite)),
            fontSize: 12,
          }}
          type="round"
        />
      </View>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={styles.row}>
          <LetterAvatar overlayColor={teamColor} size={40} source={picture} title={name} />
          <TextInput
            aria-label={placeholder}
            autoFocus
            multiline
            onChangeText={setText}
            onContentSizeChange={onContentSizeChange}
            placeholder={placeholder}
            placeholderTextColor={grey60}
            // Text that is typed now would be lost when the editor closes.
            readOnly={isPublishing}
            scrollEnabled={!growsWithText}
            style={[styles.field, noFocusRing, size]}
            underlineColorAndroid="transparent"
            value={text}
          />
        </View>
        {children}
      </ScrollView>
    </>
  )
}

const useStyles = makeStyles(({ fontBody1, fontColor }) => ({
  top: { alignItems: 'flex-end', paddingHorizontal: 20, paddingVertical: 14 },
  publish: { height: 32, minWidth: 86, paddingHorizontal: 12, width: 'auto' },
  disabled: { opacity: 0.5 },
  content: { gap: 16, padding: 20, paddingTop: 26 },
  row: { flexDirection: 'row', gap: 12 },
  field: {
    ...fontBody1,
    color: fontColor.primary,
    flex: 1,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
    ...(isIOS ? { marginTop: 6 } : { paddingVertical: 8 }),
  },
}))
