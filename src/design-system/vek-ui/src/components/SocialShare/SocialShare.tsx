import type { ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { getValueFromDeviceType } from '@/config/platform'
import { ShareAndroid, ShareIOS } from '@/design-system/vek-icons'
import { openShareSheet } from '@/device/shareSheet'
import type { ShareContent } from '@/device/shareSheetTypes'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'

export interface ShareOptions extends ShareContent {
  /** The shared record, as analytics gets it. */
  mixpanelParams?: { entityType?: string; entityId?: string | number; entitySlug?: string }
}

export interface ShareTracking {
  mixpanelService?: { track: (event: string, properties: Record<string, unknown>) => void }
  mixpanelEvents?: { SHARE: string }
}

interface ShareAreaProps extends ShareTracking {
  shareOptions: ShareOptions
  style?: StyleProp<ViewStyle>
}

/** The round button that shares a record with the system's share sheet. */
export const SocialShare = ({
  buttonColor,
  ...rest
}: ShareAreaProps & { buttonColor?: string }) => {
  const { colors } = useTheme()
  return (
    <ShareArea {...rest}>
      <ShareDrawing circleColor={buttonColor || colors.primary} />
    </ShareArea>
  )
}

/** The share symbol of the operating system. */
export const ShareDrawing = getValueFromDeviceType(ShareAndroid, ShareIOS)

export const ShareArea = ({
  shareOptions,
  mixpanelService,
  mixpanelEvents,
  style,
  children,
}: ShareAreaProps & { children: ReactNode }) => {
  const t = useTranslation()
  const share = () => {
    const { entityType, entityId, entitySlug } = shareOptions.mixpanelParams ?? {}
    // Tracked when the share sheet opens, since nothing reports whether the member really shares.
    if (mixpanelEvents) {
      mixpanelService?.track(mixpanelEvents.SHARE, {
        pageViewType: entityType,
        entityId,
        entitySlug,
      })
    }
    openShareSheet(shareOptions)
  }
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('instantWin.share')}
      hitSlop={6}
      onPress={share}
      style={style}
    >
      {children}
    </Pressable>
  )
}
