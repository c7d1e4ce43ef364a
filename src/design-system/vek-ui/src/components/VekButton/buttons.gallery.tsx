import { useState } from 'react'
import { View } from 'react-native'
import { Gift } from '@/icons'
import { readableOn, useTheme } from '@/theme'
import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import { BackButton } from '../BackButton/BackButton'
import { CircleButton } from '../CircleButton/CircleButton'
import { FilterItem } from '../FilterItem/FilterItem'
import { SocialShare } from '../SocialShare/SocialShare'
import { VekSwitch } from '../VekSwitch/VekSwitch'
import { VekButton } from './VekButton'

const WIDTH = 342

const Buttons = () => {
  const { colors } = useTheme()
  const [count, setCount] = useState(0)
  const press = () => setCount(count + 1)
  const icon = <Gift color={readableOn(colors.primary)} />
  return (
    <Shelf>
      <Example name={`round, pressed ${count} times`} width={WIDTH}>
        <VekButton type="round" title="Join the challenge" onPress={press} />
      </Example>
      <Example name="default type" width={WIDTH}>
        <VekButton title="Join the challenge" onPress={press} />
      </Example>
      <Example name="disabled" width={WIDTH}>
        <VekButton type="round" title="Join the challenge" onPress={press} disabled />
      </Example>
      <Example name="disabled, colours of its own" width={WIDTH}>
        <VekButton
          type="round"
          title="Join the challenge"
          onPress={press}
          disabled
          backgroundColorDisabled={colors.grey40}
          disabledTitleStyle={{ color: colors.grey80 }}
        />
      </Example>
      <Example name="loading" width={WIDTH}>
        <VekButton type="round" title="Join the challenge" onPress={press} loading />
      </Example>
      <Example name="icon" width={WIDTH}>
        <VekButton
          type="round"
          title="See my rewards"
          onPress={press}
          icon={icon}
          titleStyle={{ marginLeft: 8 }}
        />
      </Example>
      <Example name="icon after the title">
        <VekButton
          type="round"
          title="See my rewards"
          onPress={press}
          icon={icon}
          iconRight
          titleStyle={{ marginRight: 8 }}
          buttonStyle={{ width: 200 }}
        />
      </Example>
      <Example name="on yellow">
        <VekButton
          type="round"
          title="Next"
          onPress={press}
          backgroundColor={colors.yellow}
          buttonStyle={{ width: 110 }}
        />
      </Example>
      <Example name="transparent on a coloured bar" ground={colors.constBlack80} width={WIDTH}>
        <VekButton title="Continue" onPress={press} backgroundColor="transparent" />
      </Example>
      <Example name="long title" width={200}>
        <VekButton
          type="round"
          title="Invite everybody of your company to this challenge"
          onPress={press}
        />
      </Example>
    </Shelf>
  )
}

const Controls = () => {
  const { colors } = useTheme()
  const [isOn, setIsOn] = useState(true)
  const [tab, setTab] = useState('Months')
  return (
    <Shelf>
      <Example name="BackButton" ground="#6d8f9c">
        <BackButton onPress={() => {}} style={{ margin: 8 }} />
      </Example>
      <Example name="CircleButton">
        <CircleButton backgroundColor="#6d8f9c" onPress={() => {}} type="close" />
      </Example>
      <Example name="SocialShare">
        <SocialShare shareOptions={shareOptions} />
      </Example>
      <Example name="in a colour">
        <SocialShare shareOptions={shareOptions} buttonColor={colors.carnation} />
      </Example>
      <Example name="VekSwitch">
        <VekSwitch isEnabled={isOn} onValueChange={setIsOn} accessibilityLabel="Notifications" />
      </Example>
      <Example name="off">
        <VekSwitch
          isEnabled={!isOn}
          onValueChange={isOff => setIsOn(!isOff)}
          accessibilityLabel="Silence"
        />
      </Example>
      <Example name="not taken over">
        <VekSwitch isEnabled onValueChange={() => {}} accessibilityLabel="Always on" />
      </Example>
      <Example name="disabled">
        <VekSwitch isEnabled disabled onValueChange={() => {}} accessibilityLabel="Locked" />
      </Example>
      <Example name="FilterItem" width={WIDTH}>
        <View style={{ flexDirection: 'row' }} role="tablist">
          {['Months', 'Years'].map(title => (
            <FilterItem
              key={title}
              title={title}
              onPress={() => setTab(title)}
              titleStyle={{ color: title === tab ? colors.primary : colors.grey80 }}
            />
          ))}
        </View>
      </Example>
    </Shelf>
  )
}

const shareOptions = {
  title: 'Spring challenge',
  message: 'Come and run with us',
  url: 'http://localhost:4400/web/challenges/details/spring',
}

export const sections: GallerySection[] = [
  { name: 'Buttons', render: () => <Buttons /> },
  { name: 'Controls', render: () => <Controls /> },
]
