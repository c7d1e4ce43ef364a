import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import { getBuildValue } from '@/config/build'
import type { TrackerApp, UserApp } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { textOn, useTheme } from '@/theme'
import { BoldText, RegularText } from '../../ui'
import { connectionStatusConstant, getStatusKey, type ConnectionStatus } from './connectionStatus'

export type SelectedApp = TrackerApp & { connectionStatus: ConnectionStatus }

interface AppGridProps {
  apps?: TrackerApp[]
  userApps?: UserApp[]
  onSelectApp: (app: SelectedApp) => void
  /** The colour behind the grid. Defaults to the theme's white. */
  ground?: string
}

/**
 * Trackers in three columns. The grid does not scroll, so that it fits into a page or list that
 * does.
 */
export const AppGrid = ({ apps, ground, userApps, onSelectApp }: AppGridProps) => {
  const statuses = connectionStatusConstant(useTranslation(), useTheme())
  return (
    <View style={styles.grid}>
      {apps?.map(app => {
        const connectionStatus =
          statuses[getStatusKey(userApps?.find(held => held.app === app.name))]
        return (
          <View key={app.name} style={styles.cell}>
            <AppGridTile
              appIconUrl={getAppIconUrl(app.name)}
              connectionStatus={connectionStatus}
              ground={ground}
              label={app.display?.label}
              onSelectApp={() => onSelectApp({ ...app, connectionStatus })}
            />
          </View>
        )
      })}
    </View>
  )
}

interface AppGridTileProps {
  appIconUrl: string
  label?: string
  ground?: string
  connectionStatus?: ConnectionStatus
  onSelectApp?: () => void
}

export const AppGridTile = ({
  appIconUrl,
  ground,
  label,
  connectionStatus,
  onSelectApp,
}: AppGridTileProps) => (
  <TouchableOpacity onPress={() => onSelectApp?.()} accessibilityRole="button" style={styles.tile}>
    <View style={styles.iconBox}>
      <Image source={{ uri: appIconUrl }} style={styles.icon} />
      <View style={styles.statusIcon}>{connectionStatus?.statusIcon}</View>
    </View>
    <BoldText color={useLabelColor(ground)} style={styles.label}>
      {label}
    </BoldText>
    <RegularText color={connectionStatus?.statusColor ?? undefined} style={styles.status}>
      {connectionStatus?.status}
    </RegularText>
  </TouchableOpacity>
)

const useLabelColor = (ground?: string) => {
  const { colors, fontColor } = useTheme()
  return textOn(ground ?? colors.white, fontColor.secondary)
}

/**
 * Returns the URL of a tracker's medium icon. Its file always has the tracker's name, unlike some
 * small icons.
 */
export const getAppIconUrl = (name: string) =>
  `${getBuildValue('ASSETS_URL')}/images/applications/medium/${name}.png`

const styles = StyleSheet.create({
  grid: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33%' },
  tile: { alignItems: 'center', paddingVertical: 12 },
  iconBox: { alignItems: 'center', height: 70, justifyContent: 'center', width: 70 },
  icon: { height: 60, width: 60 },
  statusIcon: { position: 'absolute', right: 0, top: 0 },
  label: { lineHeight: 24, textAlign: 'center' },
  status: { lineHeight: 14, minHeight: 14, textAlign: 'center' },
})
