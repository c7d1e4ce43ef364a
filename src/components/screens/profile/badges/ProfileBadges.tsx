import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import type { User } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { withProfileContext } from '@/shell/contexts'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { useOpenScreen } from '@/shell/navigation'
import { BoldText } from '@/shell/ui'
import { compose, injectStore, type InputsOf } from '@/state'
import { makeStyles } from '@/theme'
import { ShowMoreButton } from '../ShowMoreButton'
import { BadgesGrid } from './BadgesGrid'
import { useBadgeList, type BadgeList, type BadgesType } from './useBadgeList'

const wrap = compose(withProfileContext, injectStore)

type Props = InputsOf<typeof wrap> & { user: Pick<User, '_id'> }

/** The first badges of both kinds, in the editions that have them. */
export const ProfileBadges = wrap(({ clientIdStore, hasBadgesComponent, user }: Props) =>
  hasBadgesComponent ? <Sections key={`${clientIdStore} ${user._id}`} userId={user._id} /> : null,
)

const Sections = ({ userId }: { userId: string }) => {
  const race = useBadgeList('race', userId)
  const standard = useBadgeList('standard', userId)
  const { load: loadRace } = race
  const { load: loadStandard } = standard

  // Another profile, opened over this one, fills the lists with its own badges.
  const isFocused = useIsFocused()
  const areOwn = race.isOwn && standard.isOwn
  const hasAsked = useRef(false)
  useEffect(() => {
    if (!isFocused || (hasAsked.current && areOwn)) return
    hasAsked.current = true
    loadStandard()
    loadRace()
  }, [areOwn, isFocused, loadRace, loadStandard])

  if ([race, standard].every(({ badges, hasFailed }) => !badges && !hasFailed)) {
    return <LoadState onRetry={loadRace} />
  }
  return (
    <>
      <BadgesSection badgesType="race" list={race} userId={userId} />
      <BadgesSection badgesType="standard" list={standard} userId={userId} />
    </>
  )
}

interface BadgesSectionProps {
  badgesType: BadgesType
  list: BadgeList
  userId: string
}

const BadgesSection = ({ badgesType, list, userId }: BadgesSectionProps) => {
  const styles = useStyles()
  const t = useTranslation()
  const open = useOpenScreen()
  const { badges, hasFailed, load, total } = list
  if (!badges) return <LoadState hasFailed={hasFailed} onRetry={load} />
  return (
    <View>
      <BoldText role="heading" size={18} style={styles.title}>
        {t(`profile.stats.title.${badgesType}-badge`, { count: total })}
      </BoldText>
      <BadgesGrid badges={badges.slice(0, SHOWN)} />
      {total > SHOWN && (
        <ShowMoreButton onPress={() => open(ScreenNames.BADGES, { badgesType, userId })} />
      )}
    </View>
  )
}

const SHOWN = 12

const useStyles = makeStyles(({ colors }) => ({
  title: { color: colors.grey80, marginBottom: 16 },
}))
