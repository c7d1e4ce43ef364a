import type { ReactElement, ReactNode } from 'react'
import { Image, Pressable, View } from 'react-native'
import { VekSwitch } from '@/design-system/vek-ui'
import { RegularText } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { ChevronIcon } from '../drawings/icons'

interface MoreMenuRowProps {
  title?: string
  /** An explanation under the row. */
  subtitle?: string | false
  leftIcon?: ReactNode
  leftIconUrl?: string
  /** The current value. */
  rightText?: string
  /** Shown in place of the chevron. */
  rightComponent?: ReactElement | false
  /** Makes the row one of several choices, for screen readers. */
  isChosen?: boolean
  onPress?: () => void
  /** The row's name in analytics. Without it, a press is not tracked. */
  trackerName?: string
}

export const MoreMenuRow = ({
  isChosen,
  leftIcon,
  leftIconUrl,
  onPress,
  rightComponent,
  rightText,
  subtitle,
  title,
  trackerName,
}: MoreMenuRowProps) => {
  const styles = useStyles()
  const { colors, fontColor } = useTheme()
  const press = () => {
    if (trackerName)
      MixpanelService.track(mixpanelEvents.MORE_MENU_INTERACTION, { item: trackerName })
    onPress?.()
  }
  const content = (
    <>
      {leftIconUrl ? (
        <Image resizeMode="contain" source={{ uri: leftIconUrl }} style={styles.icon} />
      ) : null}
      {leftIcon ? (
        <View aria-hidden style={styles.icon}>
          {leftIcon}
        </View>
      ) : null}
      <RegularText size={16} style={styles.title}>
        {title}
      </RegularText>
      {rightText ? <RegularText color={fontColor.secondary}>{rightText}</RegularText> : null}
      {rightComponent || <ChevronIcon color={colors.disabledTab} />}
    </>
  )
  return (
    <>
      {onPress || trackerName ? (
        <Pressable
          aria-checked={isChosen}
          onPress={press}
          role={isChosen === undefined ? 'button' : 'radio'}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
      {subtitle ? (
        <RegularText color={fontColor.secondary} size={13} style={styles.subtitle}>
          {subtitle}
        </RegularText>
      ) : null}
    </>
  )
}

interface SwitchRowProps extends Pick<MoreMenuRowProps, 'leftIcon' | 'subtitle'> {
  title: string
  isEnabled: boolean
  disabled?: boolean
  onChange: (isEnabled: boolean) => void
}

export const SwitchRow = ({ disabled, isEnabled, onChange, ...row }: SwitchRowProps) => (
  <MoreMenuRow
    {...row}
    rightComponent={
      <VekSwitch
        accessibilityLabel={row.title}
        disabled={disabled}
        isEnabled={isEnabled}
        onValueChange={onChange}
      />
    }
  />
)

const useStyles = makeStyles(({ colors }) => ({
  row: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderBottomColor: colors.grey40,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 12,
    // A minimum, since long titles and large fonts need more height.
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  pressed: { opacity: 0.6 },
  icon: { alignItems: 'center', height: 24, justifyContent: 'center', width: 24 },
  title: { flex: 1 },
  subtitle: { marginBottom: 32, marginHorizontal: 16, marginTop: 8 },
}))
