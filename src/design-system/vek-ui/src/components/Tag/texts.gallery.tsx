import { useState } from 'react'
import { Pressable } from 'react-native'
import { Alert } from '@/icons'
import { useTheme } from '@/theme'
import { Example, missingPicture, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { Info } from '../Info/Info'
import { Label } from '../Label/Label'
import { Notifications } from '../Notifications/Notifications'
import { PagerDots } from '../PagerDots/PagerDots'
import { ProgressiveImage } from '../ProgressiveImage/ProgressiveImage'
import { VekError, VekSuccess } from '../VekStatus/VekStatus'
import { Tag } from './Tag'

const Labels = () => {
  const { colors, fontColor } = useTheme()
  const [page, setPage] = useState(0)
  return (
    <Shelf>
      <Example name="Tag">
        <Tag text="RUN CLUB" bgColor={colors.primary} color={colors.constWhite} />
      </Example>
      <Example name="upper case">
        <Tag
          text="Run club"
          textTransform="uppercase"
          letterSpacing="1px"
          fontSize="10px"
          padding="4px 10px"
          bgColor="#1278A7"
        />
      </Example>
      <Example name="border, pressable">
        <Tag
          text="My company"
          bgColor={colors.white}
          color={colors.primary}
          borderColor={colors.primary}
          borderRadius={10}
          onPress={() => {}}
        />
      </Example>
      <Example name="Label">
        <Label text="Nutrition" />
      </Example>
      <Example name="gradients">
        <Label text="Training" gradient={['#e97730', '#e94930']} />
        <Label text="Mindset" gradient={['#fad25d']} style={{ marginTop: 4 }} />
      </Example>
      <Example name="Info">
        <Info title="Participants" value="1 204" />
      </Example>
      <Example name="at the end, one line" width={120}>
        <Info
          title="Objective"
          value="120 km and 4 000 m of climb"
          valueColor={fontColor.primary}
          alignItems="flex-end"
          valueNumberOfLines={1}
        />
      </Example>
      <Example name="PagerDots: press for the next">
        <Pressable onPress={() => setPage((page + 1) % 5)} accessibilityLabel="Next" role="button">
          <PagerDots
            length={5}
            activeIndicator={page}
            activeColor={colors.primary}
            inactiveColor={colors.grey40}
            bulletSize={8}
          />
        </Pressable>
      </Example>
    </Shelf>
  )
}

const Messages = () => {
  const { colors, fontColor } = useTheme()
  return (
    <Shelf>
      {['No connection', 'There is no connection at the moment. Please try again later.'].map(
        text => (
          <Example key={text} name="Notifications" width={342} ground={colors.disabled}>
            <Notifications
              icon={<Alert />}
              textTitle={text}
              textStyle={{ marginLeft: 16, color: colors.constBlack80 }}
            />
          </Example>
        ),
      )}
      <Example name="without icon" width={342}>
        <Notifications textTitle="No connection" textStyle={{ color: fontColor.primary }} />
      </Example>
      <Example name="VekSuccess">
        <VekSuccess title="vek-modals.createActivity.alreadyCreated" />
      </Example>
      <Example name="VekError">
        <VekError title="vek-modals.createActivity.alreadyCreated" />
      </Example>
    </Shelf>
  )
}

const Pictures = () => {
  const [number, setNumber] = useState(1)
  const address = samplePicture(`landscape-${number}`)
  const size = { width: 342, height: 160 }
  return (
    <Shelf>
      <Example name="ProgressiveImage: press for another">
        <Pressable onPress={() => setNumber(number + 1)} accessibilityLabel="Another" role="button">
          <ProgressiveImage
            source={{ uri: `${address}?w=1026&h=480` }}
            thumbnailSource={{ uri: `${address}?w=34&h=16` }}
            style={size}
          />
        </Pressable>
      </Example>
      <Example name="thumbnail alone">
        <ProgressiveImage thumbnailSource={{ uri: `${address}?w=34&h=16` }} style={size} />
      </Example>
      <Example name="picture that fails">
        <ProgressiveImage
          source={{ uri: missingPicture() }}
          thumbnailSource={{ uri: `${address}?w=34&h=16` }}
          style={size}
        />
      </Example>
      <Example name="without address">
        <ProgressiveImage style={size} />
      </Example>
    </Shelf>
  )
}

export const sections: GallerySection[] = [
  { name: 'Labels', render: () => <Labels /> },
  { name: 'Messages', render: () => <Messages /> },
  { name: 'Pictures', render: () => <Pictures /> },
]
