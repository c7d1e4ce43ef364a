import { useEffect, useMemo, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { TabBar, TabView } from 'react-native-tab-view'
import { BoldText } from '@/shell/ui'
import { compose, injectClient, injectMember, withI18n, type InputsOf } from '@/state'
import { makeStyles } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { UserRewardsList } from '../UserRewardsListScreen'
import { CategoryRewardsList } from './CategoryRewardsList'
import { CreditsHeader } from './CreditsHeader'

const ALL = 'all'
const MINE = 'my_rewards'

const wrap = compose(injectClient, injectMember, withI18n)

const Tabs = ({ rewardConfig: { categories }, t, user }: InputsOf<typeof wrap>) => {
  const styles = useStyles()
  const { width } = useWindowDimensions()
  const [index, setIndex] = useState(0)
  // Loading the client again creates a new array with the same categories. Comparing them as text
  // keeps the tabs as they are.
  const listed = JSON.stringify(categories ?? [])
  const routes = useMemo(() => {
    const keys = new Set([ALL, ...(JSON.parse(listed) as string[])])
    keys.delete(MINE)
    const tabs = [...keys].map(key => ({ key, title: t(`rewardslist.tabs.${key}`) }))
    return user._id ? [...tabs, { key: MINE, title: t('rewardslist.tabs.myoffers') }] : tabs
  }, [listed, t, user._id])
  useEffect(() => trackTab(ALL), [routes])

  return (
    <TabView
      commonOptions={{
        label: ({ focused, route }) => (
          <BoldText style={focused ? styles.selected : styles.label}>{route.title}</BoldText>
        ),
      }}
      initialLayout={{ width }}
      lazy
      navigationState={{ index: Math.min(index, routes.length - 1), routes }}
      onIndexChange={next => {
        if (next !== index) trackTab(routes[next]?.key)
        setIndex(next)
      }}
      renderScene={({ route: { key } }) =>
        key === MINE ? (
          <UserRewardsList withHeader={false} />
        ) : (
          <CategoryRewardsList category={key} />
        )
      }
      renderTabBar={bar => (
        <View>
          {user._id ? <CreditsHeader /> : null}
          <TabBar
            {...bar}
            contentContainerStyle={styles.tabs}
            renderIndicator={() => null}
            scrollEnabled
            style={styles.bar}
            tabStyle={styles.tab}
          />
        </View>
      )}
    />
  )
}

export const RewardsTabs = wrap(Tabs)

const trackTab = (pageViewType?: string) => {
  MixpanelService.track(mixpanelEvents.REWARDS_LIST, { pageViewType })
}

const useStyles = makeStyles(({ colors }) => ({
  bar: { backgroundColor: 'transparent', boxShadow: 'none', elevation: 0, shadowOpacity: 0 },
  tabs: { paddingHorizontal: 6 },
  tab: { minHeight: 35, paddingHorizontal: 10, paddingVertical: 0, width: 'auto' },
  label: { color: colors.grey80, fontSize: 15 },
  selected: { color: colors.primaryText, fontSize: 15 },
}))
