import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CheckSuccess, WarningRoundIcon } from '@/icons'
import { BoldText, RegularText } from '@/shell/ui'
import type { SnackBarConfig } from '@/state'
import { useTheme } from '@/theme'

type SnackbarViewProps = Pick<SnackBarConfig, 'rightAction' | 'title' | 'type'>

export const SnackbarView = ({ rightAction, title, type }: SnackbarViewProps) => {
  const { colors } = useTheme()
  const kind = (kinds as Partial<Record<string, Kind>>)[type] ?? kinds.success
  const { onClickAction, rightButtonText } = rightAction
  return (
    <View style={[styles.bar, { backgroundColor: colors[kind.color] }]}>
      <View style={styles.message}>
        <View style={styles.icon}>{kind.icon}</View>
        <RegularText color={colors.constBlack80} style={styles.title}>
          {title}
        </RegularText>
      </View>
      {rightButtonText && (
        <BoldText
          color={colors.constBlack80}
          onPress={onClickAction}
          role="button"
          style={styles.action}
        >
          {rightButtonText.toUpperCase()}
        </BoldText>
      )}
    </View>
  )
}

interface Kind {
  color: 'available' | 'orange' | 'error' | 'disabled'
  icon?: ReactNode
}

const warning = <WarningRoundIcon color="white" size={16} />

/** The colour and icon of each type. An unknown type looks like a success. */
const kinds = {
  success: { color: 'available', icon: <CheckSuccess color="white" width={14} height={16} /> },
  warning: { color: 'orange', icon: warning },
  error: { color: 'error', icon: warning },
  neutral: { color: 'disabled' },
} satisfies Record<string, Kind>

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // Long messages on narrow phones need more height.
    minHeight: 68,
    width: '100%',
    paddingHorizontal: 20,
  },
  message: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { width: 16, height: 16, marginRight: 16, alignItems: 'center' },
  title: { flexShrink: 1, lineHeight: 21, marginTop: 4 },
  // The padding makes the action tall enough for a thumb.
  action: { lineHeight: 18, letterSpacing: 1, marginLeft: 16, paddingVertical: 13 },
})
