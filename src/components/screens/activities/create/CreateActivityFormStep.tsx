import { useMemo } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'
import { VekError } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { PickerSelectField } from '@/shell/kit/PickerSelectField/PickerSelectField'
import { textOn, useTheme } from '@/theme'
import { AnimatedColorButton } from './AnimatedColorButton'
import { isChosen, type Field, type FormValues } from './fields'
import { Content, Subtitle, TextButton, Title } from './pieces'

interface Picking {
  formData?: FormValues
  selectedValue: (pick: { id: string; value: string | number }) => void
}

interface CreateActivityFormStepProps extends Picking {
  canCreateActivity: boolean
  error: boolean
  isValid: boolean
  items: Field[]
  /** True while the server checks whether the member may add an activity. */
  loading?: boolean
  /** True while the activity is being sent. */
  loadingButton: boolean
  onPress: () => void
}

export const CreateActivityFormStep = ({
  canCreateActivity,
  error,
  isValid,
  items,
  loading,
  loadingButton,
  onPress,
  ...picking
}: CreateActivityFormStepProps) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const isOffered = canCreateActivity && !error
  return (
    <>
      {isOffered && (
        <Content style={styles.head}>
          <Title size={24} textAlign="left">
            {t('vek-modals.createActivity.title')}
          </Title>
        </Content>
      )}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.body}>
        {loading ? (
          <ActivityIndicator
            aria-label={t('global.loading')}
            color={colors.primary}
            style={styles.notice}
          />
        ) : canCreateActivity ? (
          <>
            <Subtitle textAlign="left">{t('vek-modals.createActivity.warning')}</Subtitle>
            {items.map(field => (
              <ActivityPickerField key={field.id} {...field} {...picking} />
            ))}
          </>
        ) : (
          <View style={styles.notice}>
            <VekError title="vek-modals.createActivity.alreadyCreated" />
          </View>
        )}
      </ScrollView>
      {isOffered && (
        <AnimatedColorButton
          aria-busy={loadingButton}
          aria-label={t('vek-modals.createActivity.button')}
          disabled={!isValid}
          onPress={loadingButton ? undefined : onPress}
        >
          {loadingButton ? (
            <ActivityIndicator color={textOn(colors.primary)} />
          ) : (
            <TextButton isValid={isValid}>{t('vek-modals.createActivity.button')}</TextButton>
          )}
        </AnimatedColorButton>
      )}
    </>
  )
}

const ActivityPickerField = ({ data, formData, id, selectedValue, title }: Field & Picking) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const options = useMemo(() => [{ label: '', value: '' }, ...data], [data])
  const held = formData?.[id] ?? ''
  const isHeld = isChosen(id, held)
  return (
    <View>
      <PickerSelectField
        activeItem={held}
        inputPlaceholder={t(title)}
        labelStyle={{ color: isHeld ? colors.grey80 : colors.grey60 }}
        pickerItems={options}
        setActiveItem={value => selectedValue({ id, value })}
        valueStyle={{ color: isHeld ? colors.black : colors.grey60 }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // Room for the close button.
  head: { paddingRight: 48 },
  body: { gap: 12, padding: 16, paddingTop: 0 },
  notice: { paddingBottom: 16, paddingTop: 32 },
})
