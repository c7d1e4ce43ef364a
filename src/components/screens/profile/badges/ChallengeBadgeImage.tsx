import { Image, View } from 'react-native'
import { CompletionCounter } from '@/design-system/vek-ui'
import type { ChallengeBadge } from '@/engine/utils/records'
import { makeStyles, textOn } from '@/theme'

interface ChallengeBadgeImageProps {
  challenge: ChallengeBadge
  width: number
}

/** A badge that a member has won, and how often. */
export const ChallengeBadgeImage = ({ challenge, width }: ChallengeBadgeImageProps) => {
  const styles = useStyles()
  const uri = challenge.display?.badge
  const completionCounter = challenge.userChallenge?.completionCounter ?? 0
  const size = { height: width, width }
  if (!uri) return <View style={[styles.withoutPicture, size]} />
  return (
    <View>
      <Image resizeMode="contain" source={{ uri }} style={size} />
      {completionCounter > 1 && (
        <CompletionCounter
          completionCounter={completionCounter}
          containerStyle={styles.counter}
          textStyle={styles.count}
        />
      )}
    </View>
  )
}

const useStyles = makeStyles(({ colors, fontBold }) => ({
  withoutPicture: { backgroundColor: colors.grey80, borderRadius: 50 },
  counter: {
    backgroundColor: colors.primary,
    borderColor: colors.white,
    borderRadius: 17,
    borderWidth: 3,
    height: 33,
    right: -3,
    top: -3,
    width: 33,
  },
  count: { ...fontBold, color: textOn(colors.primary), fontSize: 12 },
}))
