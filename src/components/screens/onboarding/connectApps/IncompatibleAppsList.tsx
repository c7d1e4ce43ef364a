import { useState } from 'react'
import { View } from 'react-native'
import type { SupportedApps, TrackerApp } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { AppGrid } from '@/shell/kit/AppGrid/AppGrid'
import { BoldText } from '@/shell/ui'
import { makeStyles, textOn } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { KeepMeInformedModal } from './KeepMeInformedModal'

interface IncompatibleAppsListProps extends Pick<
  SupportedApps,
  'suggestedFallbackApp' | 'unsupportedApps'
> {
  mixpanelEntryPoint: string
}

/** Lists the trackers that cannot be connected. A press on one opens a modal that suggests another. */
export const IncompatibleAppsList = ({
  mixpanelEntryPoint,
  suggestedFallbackApp,
  unsupportedApps,
}: IncompatibleAppsListProps) => {
  const styles = useStyles()
  const t = useTranslation()
  const [apps] = useState(() =>
    [...(unsupportedApps ?? [])].sort((a, b) => placeOf(a) - placeOf(b)),
  )
  // The app stays selected while the modal slides out.
  const [selectedApp, setSelectedApp] = useState<TrackerApp>()
  const [isVisible, setIsVisible] = useState(false)

  const select = (app: TrackerApp) => {
    setSelectedApp(app)
    setIsVisible(true)
    MixpanelService.track(mixpanelEvents.APPLICATION_CONNECTION_REQUESTED, {
      [mixpanelParams.ENTRY_POINT]: mixpanelEntryPoint,
      [mixpanelParams.PROVIDER]: app.name,
    })
  }
  return (
    <View style={styles.panel}>
      <BoldText role="heading" size={20} style={styles.title}>
        {t('ds-app.incompatible-apps.list-title')}
      </BoldText>
      <AppGrid apps={apps} ground={styles.panel.backgroundColor} onSelectApp={select} />
      <KeepMeInformedModal
        isVisible={isVisible}
        mixpanelEntryPoint={mixpanelEntryPoint}
        onClose={() => setIsVisible(false)}
        selectedApp={selectedApp}
        suggestedFallbackApp={suggestedFallbackApp}
      />
    </View>
  )
}

const placeOf = ({ display }: TrackerApp) => display?.priority ?? Number.MAX_SAFE_INTEGER

const useStyles = makeStyles(({ colors, fontColor }) => ({
  panel: {
    alignSelf: 'stretch',
    backgroundColor: colors.grey40,
    flexGrow: 1,
    gap: 8,
    paddingVertical: 24,
  },
  title: {
    color: textOn(colors.grey40, fontColor.primary),
    marginHorizontal: 24,
    textAlign: 'center',
  },
}))
