import type { ComponentType } from 'react'
import { View } from 'react-native'
import type { InputsOf } from '@/state'
import { withDashboardContext } from '../contextWrappers'
import { Challenges, Coins, Distance, Points, Steps, type FigureProps } from './figures'
import { useStatsStyles } from './pieces'
import { Rankings } from './Rankings'

const items = new Map<string, ComponentType<FigureProps>>(
  Object.entries({ Challenges, Coins, Distance, Points, Rankings, Steps }),
)

const Card = ({ group, statsItems }: FigureProps & InputsOf<typeof withDashboardContext>) => (
  <View style={useStatsStyles().card} testID="figures">
    {/* The client's list is merged into the edition's, so a figure may occur twice. */}
    {statsItems?.map((id, position) => {
      const Item = items.get(id)
      return Item && <Item group={group} key={`${id} ${position}`} />
    })}
  </View>
)

/** Shows the figures that the edition and the client have chosen. `DashboardLoads` loads them. */
export const DashboardStats = withDashboardContext(Card)
