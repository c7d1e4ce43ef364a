import { memo } from 'react'
import { ScrollView, View } from 'react-native'
import { getChallengeShareUrl } from '@/components/screens/tabs/challenges'
import { SocialShare } from '@/design-system/vek-ui'
import { VectorAnimation } from '@/device/VectorAnimation'
import type { VectorAnimationSource } from '@/device/vectorAnimationTypes'
import type { Challenge } from '@/engine/utils/records'
import { i18n, useTranslation } from '@/i18n'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { isBelowIphone6 } from '@/utils/screenSize'
import { InstantWinLoseFooter } from './InstantWinLoseFooter'

interface InstantWinResultProps {
  challenge: Challenge
  isWon: boolean
  isMarvo: boolean
  /** The edition's animations for a win and a loss. */
  visual?: { win?: unknown; lose?: unknown }
  onClose: () => void
}

/** The win view or the lose view. */
export const InstantWinResult = memo(function InstantWinResult({
  challenge,
  isMarvo,
  isWon,
  onClose,
  visual,
}: InstantWinResultProps) {
  const t = useTranslation()
  const styles = useStyles()
  const animation = (isWon ? visual?.win : visual?.lose) as VectorAnimationSource | undefined
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.page}>
      {animation ? (
        <View style={[isBelowIphone6() ? styles.small : styles.large, isMarvo && styles.mascot]}>
          <VectorAnimation autoPlay loop source={animation} />
        </View>
      ) : null}
      <View style={[styles.texts, !animation && styles.alone]}>
        <BoldText role="heading" size={40} style={styles.title}>
          {isWon ? t('instantWin.win.title') : t('instantWin.loose.title')}
        </BoldText>
        {isWon && (
          <BoldText size={16} style={styles.gift}>
            {t('instantWin.win.gift')}
          </BoldText>
        )}
        <RegularText size={16} style={styles.text}>
          {isWon ? t('instantWin.win.text') : t('instantWin.loose.text')}
        </RegularText>
      </View>
      {isWon ? (
        <InstantWinShare challenge={challenge} />
      ) : (
        <InstantWinLoseFooter challenge={challenge} onClose={onClose} />
      )}
    </ScrollView>
  )
})

const InstantWinShare = ({ challenge: { _id, display } }: { challenge: Challenge }) => {
  const t = useTranslation()
  const styles = useStyles()
  // Some clients put translation keys into a challenge's texts.
  const worded = (text = '') => (i18n.exists(text) ? t(text) : text)
  const message = worded(display?.share)
  return (
    <View style={styles.share}>
      <BoldText size={16} style={styles.label}>
        {t('instantWin.share')}
      </BoldText>
      <SocialShare
        buttonColor={styles.label.color}
        mixpanelEvents={mixpanelEvents}
        mixpanelService={MixpanelService}
        shareOptions={{
          title: worded(display?.title),
          message,
          subject: message,
          url: getChallengeShareUrl(_id),
          mixpanelParams: { entityType: 'Challenge', entityId: _id },
        }}
      />
    </View>
  )
}

const useStyles = makeStyles(({ colors, fontColor }) => ({
  page: { alignItems: 'center', flexGrow: 1, paddingBottom: 16, paddingHorizontal: 24 },
  large: { height: 250, marginTop: 70, width: 250 },
  small: { height: 220, marginTop: 40, width: 220 },
  mascot: { height: 100, marginBottom: 75, marginHorizontal: 75, width: 100 },
  texts: { flexGrow: 1, gap: 8, marginBottom: 12, width: '100%' },
  alone: { justifyContent: 'center', paddingTop: 64 },
  title: { color: colors.black, textAlign: 'center' },
  gift: { textAlign: 'center' },
  text: { color: fontColor.secondary, textAlign: 'center' },
  share: { alignItems: 'center', gap: 8, marginBottom: 16 },
  label: { color: colors.carnation },
}))
