import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { BoldText, RegularText } from '@/shell/ui'
import { useTheme } from '@/theme'
import { Example, missingPicture, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { selectImageFromGallery, startCamera, type PickedImage } from '../imagePicker/imagePicker'
import { ScalePressable } from '../ScalePressable/ScalePressable'
import { LoadingImage } from './LoadingImage'

const Images = () => {
  const { colors } = useTheme()
  const [taps, setTaps] = useState(0)
  const cards = [undefined, 0.95, 1]
  return (
    <Shelf>
      {Object.entries({ loaded: samplePicture('team'), missing: missingPicture(), none: '' }).map(
        ([name, uri]) => (
          <Example key={name} name={`LoadingImage, ${name}`} width={150} height={100}>
            <View style={styles.centred}>
              <LoadingImage source={uri ? { uri } : undefined} style={styles.full} />
            </View>
          </Example>
        ),
      )}
      {cards.map(scale => (
        <Example key={`${scale}`} name={`ScalePressable ${scale ?? ''}`}>
          <ScalePressable
            activeScale={scale}
            onPress={() => setTaps(taps + 1)}
            style={[styles.card, { backgroundColor: colors.grey20 }]}
          >
            <BoldText>{`${taps} taps`}</BoldText>
          </ScalePressable>
        </Example>
      ))}
    </Shelf>
  )
}

const Picker = () => {
  const [picked, setPicked] = useState<PickedImage>()
  const [failure, setFailure] = useState<string>()
  const pick = (ask: () => Promise<PickedImage>) => () => {
    setFailure(undefined)
    ask().then(setPicked, reason => setFailure(String(reason ?? 'Not allowed')))
  }
  return (
    <View style={styles.picker}>
      <VekButton title="Photo library" onPress={pick(selectImageFromGallery)} />
      <VekButton title="Camera" onPress={pick(startCamera)} />
      {picked && <Image source={{ uri: picked.uri }} resizeMode="contain" style={styles.picked} />}
      {picked && <RegularText>{`${picked.fileName}, ${picked.type}`}</RegularText>}
      {failure && <RegularText>{failure}</RegularText>}
    </View>
  )
}

export const sections: GallerySection[] = [
  { name: 'Images', render: () => <Images /> },
  { name: 'Image picker', render: () => <Picker /> },
]

const styles = StyleSheet.create({
  centred: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  full: { height: '100%', width: '100%' },
  card: {
    alignItems: 'center',
    borderRadius: 10,
    height: 88,
    justifyContent: 'center',
    width: 150,
  },
  picker: { gap: 12, width: 300 },
  picked: { height: 200, width: 300 },
})
