import { memo, useEffect, useRef, useState, type ReactNode } from 'react'
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native'
import { WarningIcon } from '@/design-system/vek-icons/WarningIcon'
import { watchOutsidePress } from '@/device/outsidePress'
import { useTranslation } from '@/i18n'
import { getThemeToken, Text, toPoints, useTheme, type ComponentTheme } from '@/theme'
import { linkProps } from '../FeedCartridge/linkProps'
import { getAppImageUri } from './getAppImageUri'

interface App {
  name: string
}

interface AppLinks {
  onPressApp?: (app: App) => void
  linkApp?: (name: string) => string
}

interface ConnectedAppsStripProps extends AppLinks {
  apps?: App[]
  /** How many icons the card itself shows. 0 shows all. */
  limit?: number
  loading?: boolean
  children?: ReactNode
  textEmpty?: string
  onPressApps?: () => void
  linkApps?: string
}

/** A card with the icons of a member's trackers. */
export const ConnectedAppsStrip = memo(function ConnectedAppsStrip({
  apps,
  limit = 2,
  loading,
  children,
  textEmpty,
  onPressApp,
  onPressApps,
  linkApp,
  linkApps,
}: ConnectedAppsStripProps) {
  const t = useTranslation()
  const look = getLook(useTheme())
  const strip = useRef<View>(null)
  const [isWide, setIsWide] = useState(true)
  const [isOpen, setIsOpen] = useState(false)
  const [shownApps, setShownApps] = useState(apps)
  if (shownApps !== apps) {
    setShownApps(apps)
    setIsOpen(false)
  }
  useEffect(
    () =>
      watchOutsidePress(
        () => strip.current,
        () => setIsOpen(false),
      ),
    [],
  )

  return (
    <View
      ref={strip}
      onLayout={({ nativeEvent }) => setIsWide(nativeEvent.layout.width > 250)}
      style={isOpen && styles.raised}
    >
      <View style={[styles.card, look.card]}>
        <Pressable
          aria-label={t('vek-ui.connectedApps.title')}
          role="link"
          style={[StyleSheet.absoluteFill, loading && styles.passive]}
          {...(!loading && linkProps(linkApps, onPressApps))}
        />
        {loading ? (
          <ActivityIndicator
            aria-label={t('global.loading')}
            color={look.text.color}
            style={styles.text}
          />
        ) : apps?.length ? (
          <>
            <View style={[styles.text, styles.passive]}>
              <Text selectable={false} style={look.text}>
                {children}
              </Text>
            </View>
            {isWide && (
              <AppIcons apps={apps} limit={limit} linkApp={linkApp} onPressApp={onPressApp} />
            )}
            {apps.length > limit && (
              <Pressable
                aria-expanded={isOpen}
                aria-label={t('vek-ui.connectedApps.more')}
                hitSlop={10}
                onPress={() => setIsOpen(!isOpen)}
                role="button"
                style={[styles.more, look.more]}
              >
                {[1, 2, 3].map(dot => (
                  <View key={dot} style={[styles.dot, look.dot]} />
                ))}
              </Pressable>
            )}
          </>
        ) : (
          <View style={[styles.empty, styles.passive]}>
            <WarningIcon size={20} color={look.empty.color} />
            <Text style={[styles.emptyText, look.empty]}>{textEmpty}</Text>
          </View>
        )}
      </View>
      {isOpen && apps && (
        <View style={styles.anchor}>
          <View style={[styles.popover, look.card, look.shadow]}>
            <AppIcons apps={apps} limit={0} linkApp={linkApp} onPressApp={onPressApp} />
          </View>
        </View>
      )}
    </View>
  )
})

const AppIcons = memo(function AppIcons({
  apps,
  limit,
  ...links
}: AppLinks & { apps: App[]; limit: number }) {
  return (
    <View style={styles.icons}>
      {(limit ? apps.slice(0, limit) : apps).map(app => (
        <AppIcon key={app.name} app={app} {...links} />
      ))}
    </View>
  )
})

const AppIcon = memo(function AppIcon({ app, linkApp, onPressApp }: AppLinks & { app: App }) {
  return (
    <Pressable
      aria-label={app.name}
      hitSlop={5}
      role="link"
      {...linkProps(linkApp?.(app.name), onPressApp && (() => onPressApp(app)))}
    >
      <Image resizeMode="contain" source={{ uri: getAppImageUri(app.name) }} style={styles.icon} />
    </Pressable>
  )
})

/** Falls back to general values, since themes do not have to define the keys of this strip. */
const getLook = (theme: ComponentTheme) => {
  const { card, colors, fontColor, fontRegular } = theme
  return {
    card: {
      backgroundColor: getThemeToken(theme, 'card.backgroundColor', colors.white),
      borderColor: getThemeToken(theme, 'card.borderColor', colors.grey40),
      borderRadius: toPoints(getThemeToken(theme, 'card.radius', 10))[0],
      borderWidth: toPoints(getThemeToken(theme, 'card.borderWidth', 1))[0],
    },
    shadow: {
      boxShadow: getThemeToken(
        theme,
        'card.hoverStyles.shaddowStyle.boxShadow',
        card.hover.boxShadow,
      ),
    },
    text: {
      color: getThemeToken(theme, 'appsList.color', fontColor.primary),
      fontFamily: getThemeToken(theme, 'appsList.fontFamily', fontRegular.fontFamily),
      fontSize: 14,
    },
    empty: {
      color: getThemeToken(theme, 'appsList.empty.color', colors.error),
      fontFamily: getThemeToken(theme, 'appsList.empty.fontFamily', fontRegular.fontFamily),
    },
    more: { borderColor: colors.grey20 },
    dot: { backgroundColor: colors.grey80 },
  }
}

const styles = StyleSheet.create({
  raised: { zIndex: 1 },
  card: { alignItems: 'center', flexDirection: 'row', gap: 10, minHeight: 70, padding: 22 },
  passive: { pointerEvents: 'none' },
  text: { flex: 1 },
  icons: {
    flexDirection: 'row',
    flexShrink: 1,
    flexWrap: 'wrap',
    gap: 10,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  icon: { height: 24, width: 24 },
  more: {
    alignItems: 'center',
    borderRadius: 6,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 2,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
  dot: { borderRadius: 1.5, height: 3, width: 3 },
  empty: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 10 },
  emptyText: { flex: 1, textTransform: 'uppercase' },
  anchor: {
    alignItems: 'flex-end',
    left: 12,
    marginTop: -12,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 12,
    top: '100%',
  },
  popover: { maxWidth: 186, padding: 12 },
})
