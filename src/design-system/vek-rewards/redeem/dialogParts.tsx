import type { ReactNode } from 'react'
import { Pressable, ScrollView, View } from 'react-native'
import { makeStyles, readableOn, Text } from '@/theme'

interface DialogViewProps {
  title: string
  children: ReactNode
  /** Equally wide, from left to right. The last one has the primary colour. */
  buttons: { title: string; onPress: () => void }[]
}

/** Texts over a bar of buttons. Long ones scroll, so that the bar stays in reach. */
export const DialogView = ({ buttons, children, title }: DialogViewProps) => {
  const styles = useStyles()
  return (
    <>
      <ScrollView contentContainerStyle={styles.content} style={styles.scroller}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {children}
      </ScrollView>
      <View style={styles.bar}>
        {buttons.map((button, index) => {
          const isMain = index === buttons.length - 1
          return (
            <Pressable
              key={button.title}
              onPress={() => button.onPress()}
              role="button"
              style={[styles.button, isMain && styles.mainButton]}
            >
              <Text style={[styles.buttonText, isMain && styles.mainText]}>{button.title}</Text>
            </Pressable>
          )
        })}
      </View>
    </>
  )
}

export const Paragraph = ({ children, isSmall }: { children?: string; isSmall?: boolean }) => {
  const styles = useStyles()
  return children ? <Text style={isSmall ? styles.small : styles.text}>{children}</Text> : null
}

export const DIALOG_RADIUS = 15

const useStyles = makeStyles(
  ({ colors, fontBody1, fontBold, fontCaption, fontColor, fontTitle2 }) => ({
    scroller: { flexGrow: 0 },
    content: { alignItems: 'center', gap: 12, paddingBottom: 24, paddingHorizontal: 20 },
    title: { ...fontTitle2, ...fontBold, color: fontColor.primary, textAlign: 'center' },
    text: { ...fontBody1, color: fontColor.primary, textAlign: 'center' },
    small: { ...fontCaption, color: fontColor.secondary, textAlign: 'center' },
    bar: {
      borderBottomLeftRadius: DIALOG_RADIUS,
      borderBottomRightRadius: DIALOG_RADIUS,
      flexDirection: 'row',
      minHeight: 67,
      overflow: 'hidden',
    },
    button: { backgroundColor: colors.grey40, flex: 1, justifyContent: 'center', padding: 8 },
    mainButton: { backgroundColor: colors.primary },
    buttonText: { ...fontBold, color: fontColor.primary, fontSize: 14, textAlign: 'center' },
    mainText: { color: readableOn(colors.primary) },
  }),
)
