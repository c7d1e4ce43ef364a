import type { ReactNode } from 'react'
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { outlines } from '@/design-system/vek-icons/outlines'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { makeStyles, Text, textOn, useTheme } from '@/theme'
import { ChallengeMarginContainer } from '../containers'

interface WithButton {
  onButtonPress: () => void
}

interface WithProgression {
  /** The contribution, with its unit. */
  progression?: string
}

export const NotStarted = () => {
  const styles = useStyles()
  const t = useTranslation()
  return (
    <Card>
      <View style={styles.clock}>
        <Clock color={useTheme().colors.grey80} />
      </View>
      <Text style={styles.text}>{t('ds-challenges.ranking.notstarted.text')}</Text>
    </Card>
  )
}

export const StartedWithActivity = ({
  onButtonPress,
  progression,
}: WithButton & WithProgression) => {
  const t = useTranslation()
  return (
    <Card>
      <Contribution progression={progression} text={t('ds-challenges.ranking.started.text')} />
      <RankingButton onButtonPress={onButtonPress} />
    </Card>
  )
}

export const StartedIndividualInfinite = ({ progression }: WithProgression) => {
  const t = useTranslation()
  return (
    <Card>
      <Contribution
        progression={progression}
        text={t('ds-challenges.ranking.started.individual-infinite.text')}
      />
    </Card>
  )
}

export const Started = ({ onButtonPress }: WithButton) => {
  const styles = useStyles()
  const t = useTranslation()
  return (
    <Card>
      <Text style={styles.title}>{t('ds-challenges.ranking.noactivities.title')}</Text>
      <Text style={[styles.text, styles.spaced]}>
        {t('ds-challenges.ranking.noactivities.text')}
      </Text>
      <RankingButton onButtonPress={onButtonPress} />
    </Card>
  )
}

export const Finished = ({ onButtonPress, progression }: WithButton & WithProgression) => {
  const t = useTranslation()
  return (
    <Card>
      {progression ? (
        <Contribution progression={progression} text={t('ds-challenges.ranking.finished.text')} />
      ) : null}
      <RankingButton isFinal onButtonPress={onButtonPress} />
    </Card>
  )
}

/** A button that opens the provisional or the final ranking. */
export const RankingButton = ({ isFinal, onButtonPress }: WithButton & { isFinal?: boolean }) => {
  const styles = useStyles()
  const { grey40, grey80, primary, white } = useTheme().colors
  const t = useTranslation()
  const ground = isFinal ? primary : grey40
  const color = textOn(ground, isFinal ? white : grey80)
  return (
    <VekButton
      backgroundColor={ground}
      icon={
        <View style={styles.podium}>
          <PodiumDrawing color={color} />
        </View>
      }
      onPress={() => onButtonPress()}
      title={t(`ds-challenges.ranking.button.${isFinal ? 'final' : 'provisional'}.text`)}
      titleStyle={{ color }}
      type="round"
    />
  )
}

const Card = ({ children }: { children: ReactNode }) => (
  <ChallengeMarginContainer>
    <View style={useStyles().card}>{children}</View>
  </ChallengeMarginContainer>
)

const Contribution = ({ progression, text }: WithProgression & { text: string }) => {
  const styles = useStyles()
  return (
    <>
      <Text style={[styles.text, styles.spaced]}>{text}</Text>
      <Text style={[styles.value, styles.spaced]}>{progression}</Text>
    </>
  )
}

/**
 * Returns an icon from an outline. The outlines of the clock and the podium share one coordinate
 * system, and `viewBox` selects the part that contains the icon.
 */
const cutOut = (outline: string, viewBox: string) =>
  function Drawing({ color }: { color: string }) {
    return (
      <Svg height="100%" viewBox={viewBox} width="100%">
        <Path d={outline} fill={color} fillRule="evenodd" />
      </Svg>
    )
  }

export const Clock = cutOut(outlines.clock, '6 0 12 12')
const PodiumDrawing = cutOut(outlines.podium, '0 7 24 24')

const useStyles = makeStyles(({ colors, font, fontBold }) => {
  const centred = { color: colors.grey100, textAlign: 'center' } as const
  const bold = { ...centred, fontFamily: fontBold.fontFamily, fontWeight: '700' } as const
  return {
    card: { alignItems: 'center', backgroundColor: colors.grey20, borderRadius: 20, padding: 20 },
    text: { ...centred, fontFamily: font.fontFamily, fontSize: 14, fontWeight: '300' },
    title: { ...bold, fontSize: 25, marginBottom: 16 },
    value: { ...bold, color: colors.primaryText, fontSize: 24 },
    spaced: { marginBottom: 22 },
    clock: { height: 30, marginBottom: 30, width: 30 },
    podium: { height: 16, marginRight: 8, width: 16 },
  }
})
