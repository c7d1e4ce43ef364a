import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type TextProps, type ViewProps } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { Text as FontText, textOn, useTheme } from '@/theme'

/** One line for a category. */
export const BlocRow = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.blocRow, style]} />
)

/** A title at the left, its switch at the right. */
export const RowContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.rowContainer, style]} />
)

export const Text = ({ style, ...props }: TextProps) => {
  const { fontColor, fonts } = useTheme()
  const usual = { color: fontColor.primary, fontFamily: fonts.primary.light, fontSize: 14 }
  return <FontText {...props} style={[usual, style]} />
}

export const LabelText = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[useTheme().fontBold, styles.label, style]} />
)

interface RequiredTextProps {
  isBold?: boolean
  children: ReactNode
}

/** The text "required", in place of a switch. */
export const RequiredText = ({ children, isBold }: RequiredTextProps) => {
  const { fontBold } = useTheme()
  return (
    <Text numberOfLines={2} style={[isBold && fontBold, styles.required]}>
      {children}
    </Text>
  )
}

export const ViewCentered = (props: ViewProps) => <View {...props} style={styles.centered} />

export const ViewTable = (props: ViewProps) => (
  <View {...props} style={[styles.table, { borderColor: useTheme().colors.grey40 }]} />
)

interface ElementRowProps {
  isLast: boolean
  children: ReactNode
}

export const ElementRow = ({ children, isLast }: ElementRowProps) => {
  const { grey40 } = useTheme().colors
  const line = { borderBottomWidth: 1, borderBottomColor: grey40 }
  return <RowContainer style={[styles.elementRow, !isLast && line]}>{children}</RowContainer>
}

export const ElementRowText = (props: ViewProps) => <View {...props} style={styles.elementText} />

export const ButtonsContainer = ({ isMobile, ...props }: ViewProps & { isMobile: boolean }) => (
  <View
    {...props}
    style={[styles.buttons, { justifyContent: isMobile ? 'center' : 'flex-start' }]}
  />
)

interface ButtonProps {
  title: string
  onPress: () => void
}

export const Button = ({ onPress, title }: ButtonProps) => {
  const { primary } = useTheme().colors
  return (
    <VekButton
      title={title}
      onPress={onPress}
      buttonStyle={styles.button}
      titleStyle={{ color: textOn(primary) }}
    />
  )
}

/** The badge that says that the form complies with the GDPR. */
export const GDPRCompliantContainer = () => (
  <Image
    // Without `accessible`, VoiceOver skips this image.
    accessible
    accessibilityRole="image"
    aria-label="GDPR"
    source={require('@/assets/img/consent/privacyBadge.png')}
    style={styles.badge}
  />
)

const styles = StyleSheet.create({
  blocRow: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  rowContainer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  label: { flexShrink: 1, fontSize: 16 },
  required: { maxWidth: '35%', textAlign: 'right' },
  centered: { alignItems: 'center', marginVertical: 8 },
  table: { width: '95%', borderRadius: 10, borderWidth: 1, paddingHorizontal: 12 },
  elementRow: { paddingVertical: 12 },
  elementText: { flex: 1, gap: 2 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    // Keeps the row's height while the loading indicator replaces the buttons.
    minHeight: 44,
    marginVertical: 24,
  },
  button: { width: 'auto', minWidth: 130, borderRadius: 24 },
  badge: { alignSelf: 'center', width: 80, height: 80 },
})
