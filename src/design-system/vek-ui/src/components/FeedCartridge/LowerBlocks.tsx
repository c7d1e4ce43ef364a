import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Text, textOn, toPoints, useTheme } from '@/theme'

export interface LowerBlocksProps {
  withPicture?: boolean
  /** URL of the picture of the picture block and of the caption block. */
  picture?: string
  /** The picture has an outline of its own, so it gets no border and no rounded corners. */
  isMultiShapePicture?: boolean
  completionCounter?: number
  /** Shows the picture over the caption `backgroundContent`. */
  withBackground?: boolean
  backgroundContent?: ReactNode
  /** Shows `ranking` over the picture at `bgUrl`. */
  withBackgroundImage?: boolean
  bgUrl?: string
  ranking?: ReactNode
  bottomButtons?: ReactNode[]
  isMobile?: boolean
}

/** What a cartridge can show below its title. */
export const LowerBlocks = ({
  withPicture,
  picture,
  isMultiShapePicture,
  completionCounter = 0,
  withBackground,
  backgroundContent,
  withBackgroundImage,
  bgUrl,
  ranking,
  bottomButtons = [],
  isMobile = true,
}: LowerBlocksProps) => {
  const {
    background,
    backgroundText,
    completionCounter: counter,
    image,
    imageContainer,
    text,
  } = useTheme().feed.cartridge
  const { backgroundColor } = imageContainer
  const box = [
    styles.box,
    { backgroundColor, borderRadius: points(imageContainer.borderRadius) },
    !isMobile && styles.wideBox,
  ]
  const border = {
    borderColor: image.borderColor,
    borderStyle: image.borderStyle,
    borderWidth: points(image.borderWidth),
  }
  const shownPicture = (
    <Image
      resizeMode={isMultiShapePicture ? 'contain' : 'cover'}
      source={sourceOf(picture)}
      style={[
        sizeOf(image),
        !isMultiShapePicture && [border, { borderRadius: points(image.width) / 2 }],
      ]}
    />
  )
  const buttons = bottomButtons.filter(Boolean)

  return (
    <>
      {withPicture && (
        <View style={box}>
          {shownPicture}
          {completionCounter > 1 && (
            <View
              style={[
                styles.counter,
                border,
                sizeOf(counter),
                { backgroundColor: counter.backgroundColor },
              ]}
            >
              <Text
                style={[
                  styles.count,
                  { color: textOn(counter.backgroundColor), fontFamily: text.fontFamily },
                ]}
              >
                {`x${completionCounter}`}
              </Text>
            </View>
          )}
        </View>
      )}
      {withBackground && (
        <View style={box}>
          {shownPicture}
          <Text style={[styles.caption, { color: text.color, fontFamily: text.fontFamily }]}>
            {backgroundContent}
          </Text>
        </View>
      )}
      {withBackgroundImage && (
        <View
          style={[
            styles.rankingBox,
            { backgroundColor, borderRadius: points(background.borderRadius) },
            isMobile && styles.indented,
          ]}
        >
          <View style={[styles.ranking, { width: isMobile ? 200 : 300 }]}>
            <Image resizeMode="contain" source={sourceOf(bgUrl)} style={StyleSheet.absoluteFill} />
            <Text style={{ ...backgroundText, fontSize: points(backgroundText.fontSize) }}>
              {ranking}
            </Text>
          </View>
        </View>
      )}
      {buttons.length > 0 && (
        <View style={[styles.buttons, !isMobile && [styles.buttonRow, styles.indented]]}>
          {buttons.map((button, position) => (
            <View key={position} style={isMobile ? styles.stackedButton : styles.sharedButton}>
              {button}
            </View>
          ))}
        </View>
      )}
    </>
  )
}

const points = (size: string) => toPoints(size)[0]
const sizeOf = ({ height, width }: { height: string; width: string }) => ({
  height: points(height),
  width: points(width),
})
const sourceOf = (uri?: string) => (uri ? { uri } : undefined)

const styles = StyleSheet.create({
  box: { alignItems: 'center', marginTop: 9, padding: 41 },
  // Aligned with the title.
  wideBox: { marginLeft: 56, maxWidth: '90%' },
  indented: { marginLeft: 56 },
  counter: {
    alignItems: 'center',
    borderRadius: 999,
    bottom: 30,
    justifyContent: 'center',
    left: '50%',
    position: 'absolute',
  },
  count: { fontSize: 16, fontWeight: 'bold' },
  caption: { marginTop: 8, textAlign: 'center' },
  rankingBox: { alignItems: 'center', marginTop: 9, paddingVertical: 34 },
  ranking: { alignItems: 'center', justifyContent: 'center', maxWidth: '100%', minHeight: 100 },
  buttons: { marginTop: 16 },
  buttonRow: { flexDirection: 'row' },
  stackedButton: { marginBottom: 8, marginHorizontal: 8 },
  sharedButton: { flex: 1, marginHorizontal: 8 },
})
