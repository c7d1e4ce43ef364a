import { useIsFocused } from '@react-navigation/native'
import { useEffect, type ReactNode } from 'react'
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { isIOS } from '@/config/platform'
import { setStatusBarLook } from '@/shell/theme/StatusBarArea'
import { KeyboardRoom, ScreenContainer } from '@/shell/ui'
import { constColors, readableOn, useRegisteredTheme } from '@/theme'

interface ColoredPageProps {
  /** The background colour. Defaults to the edition's secondary colour. */
  ground?: string
  /** Stays at the top while the content scrolls. */
  header?: ReactNode
  contentStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A page with a coloured background. It scrolls if the window is low or the keyboard is open. */
export const ColoredPage = ({
  children,
  contentStyle,
  ground: given,
  header,
}: ColoredPageProps) => {
  const { secondary } = useRegisteredTheme().colors
  const ground = given ?? secondary
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    setStatusBarLook({ ground, isLight: readableOn(ground) === constColors.constWhite })
    return () => setStatusBarLook()
  }, [ground, isFocused])
  return (
    <ScreenContainer style={{ backgroundColor: ground }}>
      {header}
      {/* On Android, the root component already ends above the keyboard. */}
      <KeyboardRoom enabled={isIOS} style={styles.room}>
        <ScrollView
          contentContainerStyle={[styles.content, contentStyle]}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      </KeyboardRoom>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  content: { alignItems: 'center', flexGrow: 1, gap: 20, paddingBottom: 24 },
})
