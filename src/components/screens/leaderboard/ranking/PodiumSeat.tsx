import { Pressable, View } from 'react-native'
import { UserAvatar } from '@/design-system/vek-ui'
import { makeStyles, Text, toPoints, useTheme } from '@/theme'
import { PodiumSeatContainer } from './containers'
import { CountryFlag } from './CountryFlag'
import { MedalIcon } from './MedalIcon'

export interface PodiumEntry {
  _id: string
  pictureUri?: string
  title?: string
  /** The result, such as a time. */
  subtitle?: string
  initials?: string
  country?: string
  emoji?: string
  /** The background colour of the emoji. */
  color?: string
}

interface PodiumSeatProps extends PodiumEntry {
  /** Below 70 the seat is small, and so are its badges. */
  pictureSize?: number
  titleSize?: number
  subtitleSize?: number
  isGoldMedal?: boolean
  /** The seat's width, in per cent of the podium. */
  width?: number
  medalColor?: string
  onPress?: (id: string) => void
}

export const PodiumSeat = ({
  _id,
  color,
  country,
  emoji,
  initials,
  isGoldMedal = false,
  medalColor,
  onPress,
  pictureSize = 100,
  pictureUri,
  subtitle,
  subtitleSize = 13,
  title,
  titleSize = 14,
  width,
}: PodiumSeatProps) => {
  const styles = useStyles()
  const { challenge, fonts } = useTheme()
  const { fontWeight, lineHeight } = challenge.race.podiumseat.text
  const font = { fontFamily: fonts.primary.bold, fontWeight, lineHeight: toPoints(lineHeight)[0] }
  const isSmall = pictureSize < 70
  const discSize = isGoldMedal ? 82 : 64
  const medal = medalColor ? (
    <View style={[styles.badge, isSmall ? styles.smallMedalBadge : styles.medalBadge]}>
      <View style={isSmall ? styles.smallMedal : styles.medal}>
        <MedalIcon medalColor={medalColor} />
      </View>
    </View>
  ) : null

  return (
    <PodiumSeatContainer marginTop={isGoldMedal ? 0 : 20} width={width || 100}>
      <Pressable
        onPress={() => onPress?.(_id)}
        role={onPress ? 'button' : undefined}
        style={styles.column}
      >
        {emoji ? (
          <View
            style={[styles.disc, { backgroundColor: color, height: discSize, width: discSize }]}
          >
            {medal}
            <Text allowFontScaling={false} style={{ fontSize: discSize / 2 }}>
              {emoji}
            </Text>
          </View>
        ) : null}
        <UserAvatar initials={initials} picture={pictureUri} size={pictureSize}>
          <>
            {medal}
            {country ? (
              <View style={[styles.badge, isSmall ? styles.smallFlagBadge : styles.flagBadge]}>
                <View style={isSmall ? styles.smallFlag : styles.flag}>
                  <CountryFlag country={country} />
                </View>
              </View>
            ) : null}
          </>
        </UserAvatar>
        {title ? (
          <Text
            numberOfLines={1}
            style={[styles.text, font, styles.title, { fontSize: titleSize }]}
          >
            {title}
          </Text>
        ) : null}
        {subtitle ? (
          <Text numberOfLines={1} style={[styles.text, font, { fontSize: subtitleSize }]}>
            {subtitle}
          </Text>
        ) : null}
      </Pressable>
    </PodiumSeatContainer>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  column: { alignItems: 'center', paddingHorizontal: 4, width: '100%' },
  disc: { alignItems: 'center', borderRadius: 41, justifyContent: 'center' },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 16,
    justifyContent: 'center',
    position: 'absolute',
    zIndex: 1,
  },
  medalBadge: { alignSelf: 'center', height: 32, top: -12, width: 32 },
  smallMedalBadge: { alignSelf: 'center', height: 24, top: -12, width: 24 },
  medal: { height: 26, width: 28 },
  smallMedal: { height: 20, width: 22 },
  flagBadge: { bottom: -10, height: 32, right: 0, width: 32 },
  smallFlagBadge: { bottom: -8, height: 20, right: 0, width: 20 },
  flag: { height: 15, width: 21 },
  smallFlag: { height: 19, width: 15 },
  text: { color: colors.grey80, maxWidth: '100%' },
  title: { color: colors.black100, marginTop: 8 },
}))
