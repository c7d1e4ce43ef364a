import { useRef, useState } from 'react'
import { Image, Pressable, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { validationUtils } from '@/engine/utils'
import { i18n } from '@/i18n'
import { toImageSource } from '@/shell/contexts'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { FormInput } from '@/shell/kit/FormInput/FormInput'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { RichText } from '@/shell/kit/RichText/RichText'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, useGiveWay, useStayWhile } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import { useOpenPage } from '@/shell/webPages'
import {
  compose,
  createInjector,
  userHasGroup,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { deepenedOn, getThemeToken, makeStyles, textOn, useTheme } from '@/theme'
import { isBelowIphone6 } from '@/utils/screenSize'
import { StepButton } from '../StepButton'
import { useOnboardingStep } from '../useOnboardingStep'
import { joinWithCard } from './joinWithCard'

const CARD_LENGTH = '13'

const injectCardJoin = createInjector({
  state: (state: RootState) => ({ hasGroup: userHasGroup(state) }),
  actions: { joinWithCard },
})

const wrap = compose(injectCardJoin, withOnboardingContext, withI18n)

/** Finds the member's group by the number of a loyalty card. */
const Screen = ({
  hasGroup,
  joinWithCard: join,
  joinWithCodeKeys: keys = {},
  t,
}: InputsOf<typeof wrap>) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const goOn = useOnboardingStep()
  const openPage = useOpenPage()
  const [code, setCode] = useState('')
  const [error, setError] = useState<string>()
  const [loading, setLoading] = useState(false)
  useStayWhile(loading)
  const isJoining = useRef(false)
  // Stays open while it is joining, since the group arrives before the card's number is stored.
  const isNeedless = (hasGroup && !loading) || Object.keys(keys).length === 0
  useGiveWay(isNeedless, () => goOn({ replace: true }))
  const ground = styles.ground.backgroundColor
  if (isNeedless) return <ColoredPage ground={ground} />

  const isAcceptable = !error && validationUtils.isCodeLengthValid({ code, length: CARD_LENGTH })
  const type = (text: string) => {
    setError(undefined)
    setCode(text)
  }
  const submit = async () => {
    if (isJoining.current) return
    if (!isAcceptable) return setError(error ?? t('onboarding.joinwithcode.invalidcode'))
    isJoining.current = true
    setLoading(true)
    const outcome = await join(code)
    if (outcome === 'joined') return goOn({ replace: true })
    isJoining.current = false
    setLoading(false)
    setError(
      outcome === 'invalidGroup'
        ? t('onboarding.joinwithcode.invalidgroup')
        : t('onboarding.joinwithcode.invalidcode'),
    )
  }
  const text = (key?: string) => (key ? t(key) : '')
  const openHelp = () => openPage(text(keys.secondaryButtonUrl))

  return (
    <ColoredPage
      contentStyle={styles.page}
      ground={ground}
      header={
        keys.withTopBar && (
          <ScreenHeader
            backgroundColor="transparent"
            buttonColor={colors.grey80}
            fillOpacity={0.5}
            withBack
          />
        )
      }
    >
      {keys.headerImage ? (
        <View
          style={[
            styles.pictureRoom,
            keys.imageHeight ? { height: keys.imageHeight } : styles.freeHeight,
          ]}
        >
          <Image
            aria-hidden
            resizeMode="contain"
            source={toImageSource(keys.headerImage)}
            style={styles.picture}
          />
        </View>
      ) : null}
      <BoldText role="heading" size={24} style={styles.text}>
        {text(keys.title)}
      </BoldText>
      {keys.subtitle ? (
        <RegularText size={16} style={styles.text}>
          {t(keys.subtitle)}
        </RegularText>
      ) : null}
      <View style={styles.field}>
        <FormInput
          autoCorrect={false}
          inputContainerStyle={styles.box}
          onChange={type}
          onSubmitEditing={submit}
          placeholder={text(keys.placeholder)}
          state={error ? 'error' : undefined}
          style={styles.code}
          value={code}
        />
        <RegularText aria-live="polite" style={styles.error}>
          {error}
        </RegularText>
      </View>
      <StepButton
        backgroundColor={styles.join.backgroundColor}
        buttonStyle={styles.button}
        disabled={!isAcceptable && !loading}
        loading={loading}
        onPress={submit}
        title={text(keys.primaryButtonTitle).toLocaleUpperCase(i18n.instance?.language)}
      />
      {keys.secondaryButtonTitle && keys.secondaryButtonUrl ? (
        <Pressable hitSlop={12} onPress={openHelp} role="link">
          <RichText
            spans={{ 0: { style: styles.marked } }}
            style={[styles.text, styles.help]}
            text={t(keys.secondaryButtonTitle)}
          />
        </Pressable>
      ) : null}
    </ColoredPage>
  )
}

export const JoinWithCodeScreen = defineScreen(ScreenNames.JOIN_WITH_CODE, wrap(Screen))

const useStyles = makeStyles(theme => {
  const { colors, fontBold, fontColor } = theme
  const ground = getThemeToken(theme, 'joinWithCodeScreen.backgroundColor', colors.white)
  return {
    ground: { backgroundColor: ground },
    page: { gap: 12, padding: 16 },
    pictureRoom: { marginBottom: isBelowIphone6() ? 0 : 50, width: '80%' },
    freeHeight: { flexGrow: 1, minHeight: 100 },
    picture: { height: '100%', position: 'absolute', width: '100%' },
    text: { color: textOn(ground, fontColor.primary), textAlign: 'center' },
    field: { alignSelf: 'stretch', gap: 6 },
    box: { backgroundColor: colors.white, borderRadius: 8 },
    code: { ...fontBold, color: textOn(colors.white, fontColor.primary) },
    error: { color: deepenedOn(ground, colors.error), minHeight: 18 },
    button: { height: 55, width: '80%' },
    join: {
      backgroundColor: getThemeToken(theme, 'selectGroupScreen.buttonColor', colors.primary),
    },
    help: { ...fontBold, fontSize: 14, marginTop: 4 },
    marked: { ...fontBold, color: textOn(ground, colors.primary) },
  }
})
