import { Image, Pressable, StyleSheet, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import type { GroupDisplay } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useOpenScreen } from '@/shell/navigation'
import { RegularBoldTitle, RegularTitle } from '@/shell/ui'
import { getThemeToken, makeStyles, textOn, useTheme } from '@/theme'
import { TeamHubStatistics, type CompanyFigures } from './TeamHubStatistics'

interface TeamHubHeaderProps {
  loading?: boolean
  rootGroupStatistics?: CompanyFigures
  team: GroupDisplay
}

export const TeamHubHeader = ({ loading, rootGroupStatistics, team }: TeamHubHeaderProps) => {
  const styles = useStyles()
  const theme = useTheme()
  const t = useTranslation()
  const open = useOpenScreen()
  if (loading) return <TeamHubHeaderPlaceholder />

  const { cover, logo, subtitle, title } = team
  return (
    <View>
      <View style={styles.cover}>
        {cover ? (
          <Pressable
            aria-label={t('team.tab.hub.cover')}
            onPress={() => open(ScreenNames.IMAGE_PREVIEW, { imageSource: cover })}
            role="button"
            style={StyleSheet.absoluteFill}
          >
            <Image resizeMode="cover" source={{ uri: cover }} style={styles.picture} />
          </Pressable>
        ) : null}
        <TeamHubStatistics rootGroupStatistics={rootGroupStatistics} />
      </View>
      <View style={styles.badge}>
        {logo ? <Image source={{ uri: logo }} style={styles.picture} /> : null}
      </View>
      <View style={styles.description}>
        {title ? (
          <RegularBoldTitle
            color={textOn(
              theme.colors.white,
              getThemeToken(theme, 'teamHub.themeColor', theme.fontColor.primary),
            )}
            role="heading"
            size={24}
          >
            {title}
          </RegularBoldTitle>
        ) : null}
        <RegularTitle color={theme.fontColor.secondary} size={16}>
          {subtitle}
        </RegularTitle>
      </View>
    </View>
  )
}

const TeamHubHeaderPlaceholder = () => {
  const styles = useStyles()
  const t = useTranslation()
  return (
    <View accessible aria-label={t('global.loading')} role="progressbar">
      <View style={[styles.cover, styles.figureBars]}>
        <View style={[styles.bar, styles.figureBar]} />
        <View style={[styles.bar, styles.figureBar]} />
      </View>
      <View style={[styles.badge, styles.bar]} />
      <View style={styles.description}>
        <View style={[styles.bar, styles.titleBar]} />
        <View style={[styles.bar, styles.lineBar]} />
        <View style={[styles.bar, styles.lineBar]} />
      </View>
    </View>
  )
}

const COVER = 300
const BADGE = 130

const useStyles = makeStyles(({ colors }) => ({
  cover: { backgroundColor: colors.grey40, height: COVER },
  picture: { height: '100%', width: '100%' },
  badge: {
    alignSelf: 'center',
    backgroundColor: colors.grey20,
    borderRadius: BADGE / 2,
    height: BADGE,
    overflow: 'hidden',
    position: 'absolute',
    top: COVER - 69,
    width: BADGE,
  },
  description: { alignItems: 'center', gap: 6, marginTop: 72, paddingHorizontal: 20 },
  bar: { backgroundColor: colors.grey40, borderRadius: BADGE / 2 },
  figureBars: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 20,
  },
  figureBar: { backgroundColor: colors.grey20, height: 18, width: 50 },
  titleBar: { height: 18, width: 150 },
  lineBar: { height: 12, maxWidth: '100%', width: 300 },
}))
