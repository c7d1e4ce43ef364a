import { useState } from 'react'
import { Image, ScrollView, View } from 'react-native'
import { getAppName } from '@/config/build'
import { getValueFromDeviceType } from '@/config/platform'
import { Envelope } from '@/design-system/vek-icons'
import { VekButton } from '@/design-system/vek-ui'
import type { SupportedApps, TrackerApp } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { Tick } from '@/icons'
import { getAppIconUrl } from '@/shell/kit/AppGrid/AppGrid'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { BoldText, ModalContainer, RegularText } from '@/shell/ui'
import { getThemeToken, makeStyles, textOn, useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'

interface KeepMeInformedModalProps extends Pick<SupportedApps, 'suggestedFallbackApp'> {
  selectedApp?: TrackerApp
  mixpanelEntryPoint: string
  isVisible: boolean
  onClose: () => void
}

/** Says that a tracker is not supported, and suggests one that works on this phone. */
export const KeepMeInformedModal = ({
  isVisible,
  mixpanelEntryPoint,
  onClose,
  selectedApp,
  suggestedFallbackApp: fallbacks,
}: KeepMeInformedModalProps) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const t = useTranslation()
  const [hasAsked, setHasAsked] = useState(false)
  if (hasAsked && !isVisible) setHasAsked(false)

  const ask = () => {
    if (!isVisible) return
    setHasAsked(true)
    MixpanelService.track(mixpanelEvents.KEEP_ME_INFORMED, {
      [mixpanelParams.ENTRY_POINT]: mixpanelEntryPoint,
      [mixpanelParams.PROVIDER]: selectedApp?.name,
    })
  }
  const label = selectedApp?.display?.label ?? ''
  const fallback =
    getValueFromDeviceType(fallbacks?.android, fallbacks?.ios) ??
    fallbacks?.native ??
    fallbacks?.default
  const { backgroundColor, color } = styles.buttonColors
  return (
    <AppModal isVisible={isVisible} label={label} onClose={onClose} withOverflowHidden>
      <ModalContainer style={styles.modal}>
        <ScrollView bounces={false}>
          <View style={styles.request}>
            {selectedApp && (
              <Image
                aria-hidden
                source={{ uri: getAppIconUrl(selectedApp.name) }}
                style={styles.icon}
              />
            )}
            <BoldText role="heading" size={20} style={styles.centred}>
              {label}
            </BoldText>
            <RegularText style={styles.centred}>
              {t('ds-app.incompatible-apps.subtitle', { unsupportedAppLabel: label })}
            </RegularText>
            <VekButton
              backgroundColor={backgroundColor}
              backgroundColorDisabled={colors.grey20}
              buttonStyle={styles.button}
              disabled={hasAsked}
              disabledTitleStyle={{ color: textOn(colors.grey20, colors.grey80) }}
              icon={
                hasAsked ? (
                  <Tick color={colors.primary} height={16} width={16} />
                ) : (
                  <Envelope color={color} />
                )
              }
              onPress={ask}
              title={t('ds-app.incompatible-apps.keep-informed')}
              titleStyle={{ color, marginLeft: 8 }}
              type="round"
            />
          </View>
          <View style={styles.tips}>
            <View style={styles.tipsHead}>
              {fallback?.name ? (
                <Image
                  aria-hidden
                  source={{ uri: getAppIconUrl(fallback.name) }}
                  style={styles.fallbackIcon}
                />
              ) : null}
              <BoldText style={styles.tipsLabel}>
                {t('ds-app.incompatibleApps.tips-label')}
              </BoldText>
            </View>
            <RegularText size={12} style={styles.tipsText}>
              {t('ds-app.incompatible-apps.tips-description', {
                appName: fallback?.display?.label ?? '',
                experience: getAppName(),
              })}
            </RegularText>
          </View>
        </ScrollView>
      </ModalContainer>
    </AppModal>
  )
}

const useStyles = makeStyles(theme => {
  const { colors, fontColor } = theme
  const button = getThemeToken(theme, 'buttonColor.buttonColor', colors.primary)
  return {
    modal: { flexShrink: 1 },
    request: { alignItems: 'center', gap: 12, padding: 24 },
    icon: { borderRadius: 10, height: 80, width: 80 },
    centred: { textAlign: 'center' },
    button: { height: 52, marginTop: 4, maxWidth: '100%', width: 200 },
    buttonColors: { backgroundColor: button, color: textOn(button) },
    tips: { backgroundColor: colors.grey20, gap: 12, padding: 24 },
    tipsHead: { alignItems: 'center', flexDirection: 'row', gap: 16 },
    fallbackIcon: { borderRadius: 10, height: 48, width: 48 },
    tipsLabel: {
      borderColor: colors.primary,
      borderRadius: 8,
      borderWidth: 2,
      color: textOn(colors.grey20, colors.primary),
      paddingHorizontal: 10,
      paddingVertical: 4,
      textTransform: 'uppercase',
    },
    tipsText: { color: textOn(colors.grey20, fontColor.primary), lineHeight: 20 },
  }
})
