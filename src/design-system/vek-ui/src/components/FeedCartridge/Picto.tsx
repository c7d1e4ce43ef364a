import type { ComponentType, ReactElement } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { InfiniteChallenge, LeaveGroupIcon, PhoneStep } from '@/design-system/vek-icons'
import { Calendar, Flag, Gift, Star, Team } from '@/icons'
import { toPoints, useTheme } from '@/theme'
import { getAppImageUri } from '../ConnectedAppsStrip/getAppImageUri'
import { ActivityIcon } from '../Feed/ActivityIcon'

export interface PictoProps {
  /** A kind of entry, a sport, or a drawing. */
  type: string | ReactElement
  isValid?: boolean
  /** Colours of a sport's disc. */
  gradient?: readonly string[]
  /** Name of the tracker, for the type "app". */
  appName?: string
  customActivityIcon?: ComponentType<{
    type?: string
    size: string
    withWrapper: boolean
    isValid?: boolean
  }>
}

const WHITE = '#ffffff'
const GOLD = '#ffc72f'
const GREEN = '#d4f5b1'

/** Kinds of entries. Without `ground`, the disc has the edition's colour. */
const KINDS = new Map<string, { drawing?: ReactElement; ground?: string }>([
  ['challenge', { drawing: <Flag width={16} height={17} color={WHITE} /> }],
  ['challenge_infinite', { drawing: <InfiniteChallenge width={20} height={20} color={WHITE} /> }],
  ['ranking', { drawing: <Calendar width={24} height={23} color={WHITE} /> }],
  ['team', { drawing: <Team width={23} height={19} color={WHITE} /> }],
  ['reward', { drawing: <Gift width={16} height={17} color={WHITE} />, ground: GOLD }],
  ['bonus', { drawing: <Star width={16} height={16} color={WHITE} />, ground: GOLD }],
  ['phonestep', { drawing: <PhoneStep width={14} height={20} color="#7ed321" />, ground: GREEN }],
  [
    'leave',
    { drawing: <LeaveGroupIcon width={23} height={19} color={WHITE} />, ground: '#f24949' },
  ],
  ['app', { ground: GREEN }],
])

/** The disc with an icon that shows the kind of entry. */
export const Picto = ({
  type,
  isValid,
  gradient,
  appName = '',
  customActivityIcon: Custom,
}: PictoProps) => {
  const { colors, feed } = useTheme()
  const [width] = toPoints(feed.cartridge.picto.width)
  const [height] = toPoints(feed.cartridge.picto.height)
  const kind = typeof type === 'string' ? type.toLowerCase() : undefined
  const known = KINDS.get(kind ?? '')

  const draw = () => {
    if (kind === 'app') {
      return (
        <Image
          alt={appName}
          resizeMode="contain"
          source={{ uri: getAppImageUri(appName) }}
          style={styles.app}
        />
      )
    }
    if (Custom) return <Custom type={kind} size="80" withWrapper isValid={isValid} />
    if (kind === undefined) return type
    return (
      known?.drawing ?? (
        <ActivityIcon type={kind} size={40} isValid={isValid} gradient={gradient} withWrapper />
      )
    )
  }
  const backgroundColor = known ? (known.ground ?? colors.primary) : WHITE
  return (
    <View style={[styles.disc, { backgroundColor, borderRadius: height, height, width }]}>
      {draw()}
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', marginRight: 16 },
  app: { height: '65%', width: '65%' },
})
