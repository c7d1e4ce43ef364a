import { useContext } from 'react'
import { View } from 'react-native'
import { useSportGradients } from '@/components/screens/activities'
import { ActivityIcon, getContextIcon } from '@/design-system/vek-ui/feed'
import { useTranslation } from '@/i18n'
import { AppContext } from '@/shell/contexts'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles } from '@/theme'
import type { FeedSection } from '@/utils/feed'

interface ChallengeActivitiesHeaderProps {
  challengeActivities: FeedSection<'activity'>[]
  challengeActivitiesLoading: boolean
  typesCondition?: string[]
}

/** Shows the title of the list or, while the list is empty, the sports that count. */
export const ChallengeActivitiesHeader = ({
  challengeActivities,
  challengeActivitiesLoading,
  typesCondition,
}: ChallengeActivitiesHeaderProps) => {
  const t = useTranslation()
  const styles = useStyles()
  const { gradientOf, haveArrived } = useSportGradients()

  if (challengeActivitiesLoading) return null
  if (challengeActivities.length) {
    return (
      <BoldText role="heading" size={16} style={styles.title}>
        {t('ds-challenges.challengeactivities.title')}
      </BoldText>
    )
  }
  return (
    <>
      {haveArrived && <SportIcons gradientOf={gradientOf} types={typesCondition} />}
      <RegularText style={styles.nothing}>
        {t('ds-challenges.challengeactivities.noactivities')}
      </RegularText>
    </>
  )
}

/** Used when the edition lists no sports. `ActivityIcon` shows its default icon for this type. */
const ANY_SPORT = ['default']

interface SportIconsProps {
  gradientOf: (type: string) => readonly string[]
  types?: string[]
}

const SportIcons = ({ gradientOf, types }: SportIconsProps) => {
  const styles = useStyles()
  const { contextIcons, sports = ANY_SPORT } = useContext(AppContext) ?? {}
  return (
    <View style={styles.icons}>
      {(types?.length ? types : sports).map((name, index) => {
        const type = name.toLowerCase()
        return (
          <View key={name} style={[styles.ring, index > 0 && styles.overlapping]}>
            {getContextIcon({ contextIcons, type }) ?? (
              <ActivityIcon gradient={gradientOf(type)} size={48} type={type} withWrapper />
            )}
          </View>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  title: { lineHeight: 28, marginBottom: 20, paddingRight: 40 },
  nothing: { lineHeight: 24, marginBottom: 24, paddingHorizontal: 20, textAlign: 'center' },
  icons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginBottom: 16 },
  // An edition's own icon fills the ring, which leaves it 48 points.
  ring: { borderColor: colors.white, borderRadius: 48, borderWidth: 3, height: 54, width: 54 },
  overlapping: { marginLeft: -16 },
}))
