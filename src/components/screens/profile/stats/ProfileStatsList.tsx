import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import type { User } from '@/engine/utils/records'
import { withAppContext, withProfileContext } from '@/shell/contexts'
import { compose, getHasLiteFeatures, type InputsOf } from '@/state'
import { isLiteFeatureHidden, LITE_FEATURE_KEYS } from '@/utils/liteFeatures'
import type { StatsRow } from '@/utils/members'
import { ProfileBadges } from '../badges/ProfileBadges'
import { Entrance } from '../Entrance'
import { ProfileTeamCard } from '../ProfileTeamCard'
import { FoldedRows } from './FoldedRows'
import { ProfileStatItem } from './ProfileStatItem'

const wrap = compose(withAppContext, withProfileContext)

interface Props extends InputsOf<typeof wrap> {
  /** Whose profile it is. */
  user: User
  userDatas?: StatsRow[]
  /** Shown in place of the rows. */
  failure?: ReactNode
}

/** The body of a profile: figures, team and badges. */
export const ProfileStatsList = wrap(
  ({ failure, hasTeamComponent, isMarvo, user, userDatas = [] }: Props) => {
    const isLite = useSelector(getHasLiteFeatures)
    const isTeamShown =
      hasTeamComponent && !(isLite && isLiteFeatureHidden(LITE_FEATURE_KEYS.PROFILE_TEAM))
    const membership = user.groups?.[0]

    const rows = userDatas.map((row, place) => (
      <Entrance key={row.type} delay={place * 40} x={-20}>
        <ProfileStatItem {...row} />
      </Entrance>
    ))
    const count = userDatas.length - Number(userDatas.some(({ type }) => type === 'walking'))
    return (
      <View style={styles.list}>
        {failure || (isMarvo ? <FoldedRows count={count}>{rows}</FoldedRows> : rows)}
        <Entrance style={styles.below} y={60}>
          {isTeamShown && membership ? <ProfileTeamCard groupMeta={membership} /> : null}
          <ProfileBadges user={user} />
        </Entrance>
      </View>
    )
  },
)

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20 },
  below: { gap: 16, marginTop: 16 },
})
