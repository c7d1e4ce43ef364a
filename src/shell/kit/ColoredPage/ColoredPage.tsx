import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { isIOS } from '@/config/platform'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { KeyboardRoom, ScreenContainer } from '@/shell/ui'
import { useRegisteredTheme } from '@/theme'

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
  useStatusBarGround(ground)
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
