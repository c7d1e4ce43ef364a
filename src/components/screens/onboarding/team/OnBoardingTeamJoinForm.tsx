import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { CircleButton } from '@/design-system/vek-ui'
import { returnToTabs, useOpenScreen, type ScreenNavigation } from '@/shell/navigation'
import { compose, injectUser, withI18n, type InputsOf } from '@/state'
import type { Licensee } from '@/state/groups/federation'
import { Text, TextInput, textOn, withStyles, withTheme, type Theme } from '@/theme'
import { OwnSizePicture } from '../OwnSizePicture'
import { StepButton } from '../StepButton'
import { useLicenceStyles } from './licenceStyles'

const wrap = compose(injectUser, withI18n, withStyles(getStyles), withTheme)

interface FormProps extends InputsOf<typeof wrap> {
  confirm: (licensee: Licensee) => void
}

const Form = ({ confirm, styles, t, theme: { colors }, user }: FormProps) => {
  const shared = useLicenceStyles()
  const navigation = useNavigation<ScreenNavigation>()
  const openScreen = useOpenScreen()
  const [license, setLicense] = useState('')
  // The typed names are used until the member's record changes.
  const [typed, setTyped] = useState<{ user: object; firstName: string; lastName: string }>()
  const { firstName, lastName } =
    typed?.user === user
      ? typed
      : { firstName: user.first_name ?? '', lastName: user.last_name ?? '' }

  const close = () => {
    returnToTabs(navigation)
    openScreen(ScreenNames.TAB_MORE)
  }
  const submit = () => {
    if (license) confirm({ firstName, lastName, license })
  }
  const field = { autoCorrect: false, onSubmitEditing: submit, style: styles.field }
  return (
    <>
      <View style={shared.middle}>
        <OwnSizePicture picture={require('@/assets/img/onboarding/wexa.png')} />
        <Text role="heading" style={shared.title}>
          {t('onboarding.team.join.title')}
        </Text>
        <Text style={shared.text}>{t('onboarding.team.join.subtitle')}</Text>
        <TextInput
          {...field}
          aria-label={t('onboarding.team.join.firstName')}
          onChangeText={text => setTyped({ user, firstName: text, lastName })}
          value={firstName}
        />
        <TextInput
          {...field}
          aria-label={t('onboarding.team.join.lastName')}
          onChangeText={text => setTyped({ user, firstName, lastName: text })}
          value={lastName}
        />
        <TextInput
          {...field}
          aria-label={t('onboarding.team.join.licenceNumber')}
          autoCapitalize="none"
          onChangeText={setLicense}
          placeholder={t('onboarding.team.join.licenceNumber')}
          placeholderTextColor="#6B7378"
          value={license}
        />
        <Text style={shared.note}>{t('onboarding.team.join.info')}</Text>
      </View>
      <View style={shared.foot}>
        <StepButton
          backgroundColorDisabled={colors.disabledTab}
          disabled={!license}
          onPress={submit}
          title={t('global.button.validate').toUpperCase()}
        />
      </View>
      <CircleButton
        backgroundColor={colors.secondary}
        color={colors.constWhite}
        fillOpacity={0.7}
        onPress={close}
        style={styles.close}
        type="close"
      />
    </>
  )
}

export const OnBoardingTeamJoinForm = wrap(Form)

function getStyles({ colors, fontBold, fontColor, onBoardingTitle }: Theme) {
  return {
    close: { position: 'absolute', right: 12, top: 16 },
    field: {
      ...onBoardingTitle,
      ...fontBold,
      backgroundColor: colors.constWhite,
      borderRadius: 8,
      color: textOn(colors.constWhite, fontColor.primary),
      minHeight: 40,
      paddingHorizontal: 12,
      paddingVertical: 0,
      width: '80%',
    },
  } as const
}
