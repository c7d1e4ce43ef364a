import { useContext, useRef, useState } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { requestPushPermission } from '@/device/pushPermission'
import { challengeSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import { useTranslation } from '@/i18n'
import { CloseRound } from '@/icons'
import { AppContext, toImageSource } from '@/shell/contexts'
import { defineScreen, onGoBack, type ScreenProps } from '@/shell/navigation'
import {
  RegularBoldTitle,
  RegularText,
  ScreenContainer,
  ScreenScrollViewContainer,
  useInterval,
} from '@/shell/ui'
import { updateUserMeta, useQelStore, type RootState } from '@/state'
import { useTheme } from '@/theme'
import {
  getAuthorizationStatus,
  mixpanelEvents,
  MixpanelService,
  PushAuthorizationStatus,
  type PushAuthorization,
} from '@/tracking'

/** Milliseconds between two checks of the permission, which can also change in the phone's settings. */
const TICK = 3000

/** Asks for the full push permission when the phone delivers push messages silently. */
const Screen = ({ navigation, route }: ScreenProps<typeof ScreenNames.PUSH_AUTHORIZATIONS>) => {
  const t = useTranslation()
  const { grey80, white } = useTheme().colors
  const { dispatch, getState } = useQelStore()
  const picture = toImageSource(useContext(AppContext)?.pushAuthorizationsImage)
  const [isAsking, setIsAsking] = useState(false)
  const isOver = useRef(false)

  const end = (iOSPushAuthorization: PushAuthorization, event: string) => {
    if (isOver.current || !navigation.isFocused()) return
    isOver.current = true
    MixpanelService.track(event, describeJoinedChallenge(getState()))
    void dispatch(updateUserMeta({ iOSPushAuthorization }))
    onGoBack(route, navigation)
  }
  useInterval(async () => {
    const status = await getAuthorizationStatus().catch(() => false as const)
    if (!status || status === PushAuthorizationStatus.PROVISIONAL) return
    end(status, `${mixpanelEvents.PUSH_AUTHORIZATIONS_STATUS} ${status}`)
  }, TICK)

  const ask = () => {
    setIsAsking(true)
    requestPushPermission().catch(error => {
      console.warn('The phone did not ask for the permission', error)
      setIsAsking(false)
    })
  }
  return (
    <ScreenContainer>
      <ScreenScrollViewContainer contentContainerStyle={styles.content}>
        <Pressable
          aria-label={t('global.button.close')}
          hitSlop={10}
          onPress={() =>
            end(PushAuthorizationStatus.CLOSED, mixpanelEvents.PUSH_AUTHORIZATIONS_CLOSED)
          }
          role="button"
          style={styles.close}
        >
          <CloseRound color={grey80} crossColor={white} size={32} />
        </Pressable>
        <RegularBoldTitle role="heading" size={25} style={styles.title}>
          {t('pushAuthorizations.title')}
        </RegularBoldTitle>
        <RegularText size={16} style={styles.subtitle}>
          {t('pushAuthorizations.subtitle')}
        </RegularText>
        <Image
          resizeMode="contain"
          source={picture ?? require('@/assets/img/pushAuthorizations.png')}
          style={styles.picture}
        />
        <VekButton
          buttonStyle={styles.button}
          loading={isAsking}
          onPress={ask}
          title={t('pushAuthorizations.button')}
          type="round"
        />
      </ScreenScrollViewContainer>
    </ScreenContainer>
  )
}

const describeJoinedChallenge = (state: RootState) => {
  const challenge = challengeSelectors.getChallengeDetailsDataSelector(state)
  if (!challenge?._id) return undefined
  return {
    challengeId: challenge._id,
    challengeName: challenge.name,
    challengeStatus: challengeUtils.getChallengeState(challenge),
    challengeType: challenge.challengeType ?? '',
    isPaidChallenge: challengeUtils.isPaidRegistration(challenge.registration ?? {}),
  }
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 20, paddingTop: 36 },
  close: { alignSelf: 'flex-end' },
  title: { marginTop: 24 },
  subtitle: { lineHeight: 28, marginTop: 8, textAlign: 'center' },
  picture: { flexGrow: 1, height: 140, marginVertical: 16, width: '100%' },
  button: { height: 55 },
})

export const PushAuthorizationsScreen = defineScreen(ScreenNames.PUSH_AUTHORIZATIONS, Screen)
