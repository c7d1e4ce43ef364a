import { LinearGradient } from 'expo-linear-gradient'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { Listing } from '@/design-system/vek-ui'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { toImageSource } from '@/shell/contexts'
import { useOpenScreen } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import type { InputsOf } from '@/state'
import { getThemeToken, textOn, useTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { withDashboardContext } from '../contextWrappers'

const GRADIENT = ['#f8d064', '#fea932'] as const

const Banner = ({
  challenges,
  noChallengesBackground,
}: InputsOf<typeof withDashboardContext> & { challenges: readonly Challenge[] | null }) => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  const ground = getThemeToken<string | undefined>(useTheme(), 'noChallengesBackground', undefined)
  if (challenges?.length !== 0) return null

  const color = textOn(ground ?? GRADIENT[1])
  const open = () => {
    MixpanelService.track(mixpanelEvents.HIGHLIGHT_BANNER_CLICKED)
    openScreen(ScreenNames.TAB_CHALLENGES)
  }
  return (
    <Listing>
      <Pressable onPress={open} role="button">
        <LinearGradient colors={GRADIENT} style={styles.banner}>
          <View style={[styles.box, { backgroundColor: ground }]}>
            <Image
              source={toImageSource(noChallengesBackground) ?? require('@/assets/img/enroll.png')}
              style={styles.picture}
            />
            <View style={styles.texts}>
              <BoldText color={color} size={16}>
                {t('dashboard.challenges.enroll.title')}
              </BoldText>
              <RegularText color={color}>{t('dashboard.challenges.enroll.content')}</RegularText>
            </View>
          </View>
        </LinearGradient>
      </Pressable>
    </Listing>
  )
}

/** Invites members who take part in no running challenge to the challenges tab. */
export const EnrollBanner = withDashboardContext(Banner)

const styles = StyleSheet.create({
  banner: { borderRadius: 10, overflow: 'hidden' },
  box: { justifyContent: 'center', minHeight: 80 },
  picture: { height: '100%', position: 'absolute', width: '100%' },
  texts: { paddingLeft: 16, paddingRight: 72, paddingVertical: 8 },
})
