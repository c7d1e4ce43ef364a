import type { StackNavigationOptions } from '@react-navigation/stack'
import { memo, useEffect, useMemo, useState } from 'react'
import type { User } from '@/engine/utils/records'
import {
  checkForCookies,
  createInjector,
  getHasGroupRestriction,
  getShouldSeeCookiesScreen,
  type InputsOf,
  type RootState,
} from '@/state'
import { useLaterScreensAhead } from '../screenRegistry/laterChunk'
import { filterNavigatorScreensFromStage, getMemberStage } from './memberScreens'
import { Stack, stackRoute, windowHigh } from './NestedStack'
import { getRoute, isBuildable } from './registered'
import { Tabs } from './Tabs'
import { getNavigator, STACK_SCREEN, TAB_NAVIGATOR, type RootNode } from './tree'

const injectRoot = createInjector({
  state: (state: RootState) => ({
    hasGroupRestriction: getHasGroupRestriction(state),
    isConsentNeeded: getShouldSeeCookiesScreen(state) === true,
  }),
  actions: { checkForCookies },
})

interface RootNavigatorProps extends InputsOf<typeof injectRoot> {
  /** The signed-in member, or an empty record without one. */
  user: Partial<User>
}

/** Renders the part of the edition's navigator tree that the member may see. */
const Root = ({
  checkForCookies: check,
  hasGroupRestriction,
  isConsentNeeded,
  user,
}: RootNavigatorProps) => {
  useEffect(() => {
    check()
  }, [check])
  useLaterScreensAhead()
  const [nodes] = useState(() => getNavigator().screens ?? [])
  // The member's record changes often, but only the stage opens and closes parts of the tree.
  const stage = getMemberStage(user, hasGroupRestriction)
  const shown = useMemo(
    () => (isConsentNeeded ? consent : filterNavigatorScreensFromStage(nodes, stage)),
    [isConsentNeeded, nodes, stage],
  )
  return <RootStack nodes={shown} />
}

const RootStack = memo(({ nodes }: { nodes: RootNode[] }) => {
  const routes = nodes.filter(isBuildable).map(rootRoute)
  return (
    routes.length > 0 && (
      <Stack.Navigator screenOptions={screenOptions}>
        {/* The key unmounts the consent screen once it is answered, even if the tree has a root
            screen of the same name. */}
        <Stack.Group navigationKey={nodes === consent ? 'consent' : 'tree'}>{routes}</Stack.Group>
      </Stack.Navigator>
    )
  )
})
RootStack.displayName = 'RootStack'

const rootRoute = (node: RootNode) =>
  node.type === TAB_NAVIGATOR ? (
    <Stack.Screen key={node.name} name={getRoute(node.name)} options={node.options}>
      {() => <Tabs spec={node.navigator} />}
    </Stack.Screen>
  ) : (
    stackRoute(node)
  )

/** The cookie consent comes before everything else, so it is the only screen while it is needed. */
const consent: RootNode[] = [{ type: STACK_SCREEN, name: 'CookiesPrivacyScreen' }]

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  cardStyle: [windowHigh, { backgroundColor: 'transparent' }],
  presentation: 'card',
}

export const RootNavigator = injectRoot(Root)
