import { useState, type ReactNode, type Ref } from 'react'
import { Pressable, StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { getThemeToken, Text, toPoints, useTheme } from '@/theme'
import { HoverLook } from './HoverLook'
import { linkProps } from './linkProps'
import { LowerBlocks, type LowerBlocksProps } from './LowerBlocks'
import { Picto, type PictoProps } from './Picto'

interface TextsProps {
  title?: ReactNode
  text?: ReactNode
  smallTitle?: boolean
  smallText?: boolean
  isLight?: boolean
}

interface FeedCartridgeProps extends PictoProps, TextsProps, LowerBlocksProps {
  itemsRight?: ReactNode[]
  onClick?: () => void
  /** Only for browsers, like `hoverStyle`. */
  href?: string
  hoverStyle?: ViewStyle
  withBorder?: boolean
  wrapperWithPadding?: boolean
  ref?: Ref<View>
}

/** The card of one entry of a feed. */
export const FeedCartridge = ({
  isValid = true,
  itemsRight = [],
  onClick,
  href,
  hoverStyle,
  withBorder = true,
  wrapperWithPadding = true,
  ref,
  ...entry
}: FeedCartridgeProps) => {
  const theme = useTheme()
  const { backgroundColor, border } = theme.feed.cartridge
  const [isHovered, setIsHovered] = useState(false)

  const card = [styles.card, { backgroundColor }, wrapperWithPadding && styles.padded]
  const content = (
    <>
      <View style={styles.row}>
        <Picto {...entry} isValid={isValid} />
        <Texts {...entry} isValid={isValid} isBonus={entry.type === 'bonus'} />
        {itemsRight.map((item, position) => (
          <View key={position} style={styles.item}>
            {item}
          </View>
        ))}
      </View>
      <LowerBlocks {...entry} />
    </>
  )
  if (!onClick && !href) {
    return (
      <View ref={ref} style={card}>
        {content}
      </View>
    )
  }

  const restingLook = {
    ...border,
    backgroundColor: getThemeToken(theme, 'card.backgroundColor', theme.colors.white),
    borderWidth: withBorder ? border.borderWidth : 0,
    boxShadow: theme.card.boxShadow,
  }
  return (
    <Pressable
      ref={ref}
      role={href ? 'link' : 'button'}
      style={[card, restingLook]}
      {...linkProps(href, onClick)}
      {...(hoverStyle && {
        onHoverIn: () => setIsHovered(true),
        onHoverOut: () => setIsHovered(false),
      })}
    >
      {hoverStyle && <HoverLook isHovered={isHovered} style={[styles.card, hoverStyle]} />}
      {content}
    </Pressable>
  )
}

const Texts = ({
  title,
  text,
  smallTitle,
  smallText,
  isLight,
  isValid,
  isBonus,
}: TextsProps & { isValid: boolean; isBonus: boolean }) => {
  const theme = useTheme()
  const { bonus, invalid, text: textLook, title: titleLook } = theme.feed.cartridge
  const styleOf = (look: typeof titleLook, isSmall?: boolean): TextStyle => ({
    color: isValid ? look.color : invalid.color,
    fontFamily: look.fontFamily,
    fontSize: toPoints(isSmall ? look.fontSizeSmall : look.fontSizeBig)[0],
    fontWeight: look.fontWeight,
  })
  const light = isLight && {
    fontFamily: getThemeToken(textLook, 'fontFamilyLight', theme.fontRegular.fontFamily),
    fontWeight: getThemeToken<TextStyle['fontWeight']>(textLook, 'fontWeightLight', 'normal'),
  }
  return (
    <View style={styles.texts}>
      <Text style={[styleOf(titleLook, smallTitle), isBonus && bonus.title]}>{title}</Text>
      {text ? <Text style={[styles.text, styleOf(textLook, smallText), light]}>{text}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: 10 },
  padded: { padding: 16 },
  row: { alignItems: 'center', flexDirection: 'row' },
  texts: { flex: 1 },
  text: { marginTop: 8 },
  item: { alignItems: 'center', justifyContent: 'center', marginLeft: 2 },
})
