import { useNavigation, useRoute, type NavigationState } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { RegularText, ScreenContainer, ScreenScrollViewContainer } from '@/shell/ui'

/** Names its route, and leads to the others. */
export const PlaceholderScreen = () => {
  const { name } = useRoute()
  return (
    <ScreenContainer>
      <ScreenHeader title={name} withBack />
      <ScreenScrollViewContainer contentContainerStyle={styles.content}>
        <RouteLinks />
      </ScreenScrollViewContainer>
    </ScreenContainer>
  )
}

/** The other routes of the same navigator, and below them those of the navigators around it. */
const RouteLinks = () => {
  const navigation = useNavigation<Navigation>()
  const levels: string[][] = []
  for (let level: Navigation | undefined = navigation; level; level = level.getParent()) {
    const { index, routeNames, routes } = level.getState()
    levels.push(routeNames.filter(name => name !== routes[index]?.name))
  }
  return levels.map((names, level) => (
    <View key={level} style={styles.links}>
      {names.map(name => (
        <RegularText
          key={name}
          onPress={() => navigation.navigate(name)}
          role="link"
          style={styles.link}
        >
          {name}
        </RegularText>
      ))}
    </View>
  ))
}

interface Navigation {
  getParent: () => Navigation | undefined
  getState: () => NavigationState
  navigate: (name: string) => void
}

const styles = StyleSheet.create({
  content: { padding: 20, gap: 24 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  link: { paddingVertical: 8, textDecorationLine: 'underline' },
})
