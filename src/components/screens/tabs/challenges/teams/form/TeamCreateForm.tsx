import { useCallback, useState } from 'react'
import { Keyboard, Pressable, View } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { EditCircle } from '@/icons'
import { KeyboardRoom, ScreenScrollViewContainer } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'
import { TeamDisc } from '../TeamDisc'
import { CountedField } from './CountedField'
import { EmojiPickerModal } from './EmojiPickerModal'
import type { TeamValues } from './useSaveTeam'

interface TeamCreateFormProps {
  values: TeamValues
  /** Pass a stable function. Otherwise every typed letter renders the emoji picker again. */
  onChange: (change: Partial<TeamValues>) => void
  /** The colours that the member can choose from. */
  colors?: readonly string[]
  submitTitle: string
  isSubmitting: boolean
  onSubmit: () => void
}

export const TeamCreateForm = ({
  colors,
  isSubmitting,
  onChange,
  onSubmit,
  submitTitle,
  values,
}: TeamCreateFormProps) => {
  const t = useTranslation()
  const styles = useStyles()
  const { grey20, primary, white } = useTheme().colors
  const [isPicking, setIsPicking] = useState(false)
  const closePicker = useCallback(() => setIsPicking(false), [])
  const pick = useCallback(
    (emoji: string) => {
      setIsPicking(false)
      onChange({ emoji })
    },
    [onChange],
  )

  const submit = () => {
    // The keyboard would cover the message of a failure.
    Keyboard.dismiss()
    onSubmit()
  }

  const changeEmoji = t('ds-challenges.team.create.emoji', { emoji: values.emoji })
  return (
    <KeyboardRoom style={styles.room}>
      <ScreenScrollViewContainer
        automaticallyAdjustKeyboardInsets={false}
        contentContainerStyle={styles.form}
      >
        <View style={styles.look}>
          <Pressable aria-label={changeEmoji} onPress={() => setIsPicking(true)} role="button">
            <TeamDisc color={values.color} emoji={values.emoji} size={100} />
            <View style={styles.pen}>
              <EditCircle borderColor={grey20} circleColor={white} color={primary} size={32} />
            </View>
          </Pressable>
          <View role="radiogroup" style={styles.swatches}>
            {colors?.map((color, index) => (
              <Pressable
                key={index}
                aria-checked={color === values.color}
                aria-label={t('ds-challenges.team.create.color', { number: index + 1 })}
                hitSlop={4}
                onPress={() => onChange({ color })}
                role="radio"
                style={[styles.ring, color === values.color && styles.chosen]}
              >
                <View style={[styles.swatch, { backgroundColor: color }]} />
              </Pressable>
            ))}
          </View>
        </View>
        <CountedField
          isRequired
          label={t('ds-challenges.team.create.title')}
          maxLength={30}
          onChange={name => onChange({ name })}
          placeholder={t('ds-challenges.team.create.name-placeholder').toUpperCase()}
          value={values.name}
        />
        <CountedField
          height={100}
          label={t('ds-challenges.team.create.description.label')}
          maxLength={100}
          onChange={description => onChange({ description })}
          placeholder={t('ds-challenges.team.create.description.placeholder')}
          value={values.description}
        />
        <VekButton
          backgroundColorDisabled={grey20}
          buttonStyle={styles.submit}
          disabled={!values.name}
          disabledTitleStyle={styles.disabled}
          loading={isSubmitting}
          onPress={submit}
          title={submitTitle}
          type="round"
        />
      </ScreenScrollViewContainer>
      <EmojiPickerModal
        isVisible={isPicking}
        label={changeEmoji}
        onClose={closePicker}
        onEmojiSelected={pick}
      />
    </KeyboardRoom>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  room: { flex: 1 },
  form: { flexGrow: 1, gap: 16, padding: 24, paddingTop: 12 },
  look: { alignItems: 'center', flexDirection: 'row', gap: 32 },
  pen: { position: 'absolute', right: -4, top: -4 },
  swatches: { flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap', gap: 10, width: 130 },
  ring: { borderColor: colors.white, borderRadius: 18, borderWidth: 2 },
  chosen: { borderColor: colors.primary },
  swatch: { borderColor: colors.white, borderRadius: 16, borderWidth: 2, height: 32, width: 32 },
  submit: { height: 55, marginTop: 'auto' },
  disabled: { color: colors.grey60 },
}))
