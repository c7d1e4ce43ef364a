import { Image, View } from 'react-native'
import { dayjs } from '@/config/dates'
import { CircleButton } from '@/design-system/vek-ui'
import type { Challenge } from '@/engine/utils/records'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'
import { withCapital } from '@/utils/text'
import { Container } from './containers'

interface CheckoutStepHeaderProps {
  title?: string
  backAction: () => void
}

export const CheckoutStepHeader = ({ backAction, title }: CheckoutStepHeaderProps) => {
  const styles = useStyles()
  const { colors } = useTheme()
  return (
    <View style={[styles.bar, styles.rule]}>
      <BoldText numberOfLines={1} role="heading" size={16} style={styles.title}>
        {title}
      </BoldText>
      <CircleButton
        backgroundColor={colors.grey60}
        color={colors.constWhite}
        onPress={backAction}
        style={styles.back}
        type="back"
      />
    </View>
  )
}

export interface ChallengeSummary {
  title?: string
  badge?: string
  timeframe?: Challenge['timeframe']
}

export const CheckoutChallengeHeader = ({ badge, timeframe, title }: ChallengeSummary) => {
  const styles = useStyles()
  return (
    <Container style={[styles.summary, styles.rule]}>
      {badge ? <Image source={{ uri: badge }} style={styles.badge} /> : null}
      <View style={styles.texts}>
        <BoldText numberOfLines={1} role="heading">
          {title}
        </BoldText>
        {timeframe?.start ? (
          <RegularText>
            {withCapital(dayjs(timeframe.start).format('dddd Do MMMM YYYY'))}
          </RegularText>
        ) : null}
      </View>
    </Container>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  rule: { borderBottomColor: colors.grey40, borderBottomWidth: 1 },
  bar: { backgroundColor: colors.white, padding: 24, paddingBottom: 20 },
  title: { marginHorizontal: 30, textAlign: 'center' },
  back: { left: 16, position: 'absolute', top: 16 },
  summary: { alignItems: 'center', flexDirection: 'row' },
  badge: { height: 48, marginRight: 16, width: 48 },
  texts: { flex: 1, marginRight: 24 },
}))
