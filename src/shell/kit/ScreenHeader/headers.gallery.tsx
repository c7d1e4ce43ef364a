import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import { ThreeDotsOption } from '@/icons'
import { BoldText } from '@/shell/ui'
import { useTheme } from '@/theme'
import { Example, samplePicture, type GallerySection } from '@/utils/gallery'
import { ImagePreview } from '../ImagePreview/ImagePreviewScreen'
import { ScreenHeader } from './ScreenHeader'

interface StageProps {
  name: string
  height?: number
  params?: object
  screen: ComponentType<never>
}

const { Navigator, Screen } = createStackNavigator()

/**
 * Renders a component as a screen of its own navigator, since headers use the navigation's hooks.
 */
export const Stage = ({ name, height = 60, params, screen }: StageProps) => (
  <Example name={name} width={342} height={height}>
    <NavigationIndependentTree>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Navigator screenOptions={{ headerShown: false }}>
          <Screen name="example" component={screen as ComponentType} initialParams={params} />
        </Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </Example>
)

const Settings = () => <ScreenHeader title="Settings" withBack withProfile />

const Ranking = () => (
  <ScreenHeader title="Ranking of all the runners of the company" withBack withProfile />
)

const Rewards = () => {
  const { colors } = useTheme()
  return <ScreenHeader title="Rewards" withBack buttonColor={colors.grey80} fillOpacity={0.5} />
}

const Team = () => {
  const { colors } = useTheme()
  const dots = <ThreeDotsOption color={colors.black} />
  return (
    <ScreenHeader
      backgroundColor={colors.grey20}
      customTitle={<BoldText color={colors.primary}>Team of the month</BoldText>}
      leftComponent={dots}
      rightComponent={dots}
    />
  )
}

const Dashboard = () => (
  <ScreenHeader title="Dashboard" titleImage={samplePicture('header')} withProfile />
)

export const sections: GallerySection[] = [
  {
    name: 'Screen header',
    render: () => (
      <>
        <Stage name="Back and profile" screen={Settings} />
        <Stage name="Long title" screen={Ranking} />
        <Stage name="Colours for a white page" screen={Rewards} />
        <Stage name="Own pieces on an own ground" screen={Team} />
        <Stage
          name="Title image"
          params={{ topBarOptions: { withTitleImage: true } }}
          screen={Dashboard}
        />
      </>
    ),
  },
  {
    name: 'Image preview',
    render: () => (
      <>
        <Stage
          name="Picture"
          height={500}
          params={{ imageSource: samplePicture('finish') }}
          screen={ImagePreview}
        />
        <Stage name="Without an address" height={200} screen={ImagePreview} />
      </>
    ),
  },
]
