import { Image, Pressable, StyleSheet, View } from 'react-native'
import { getBuildValue } from '@/config/build'
import { isIOS } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import { Text } from '@/theme'
import { useCardLook } from '../useCardLook'
import type { CardRecord } from './cardRecord'
import { layout } from './layout'
import { SuccessMark } from './SuccessMark'

const { APPLE, VANDREL } = UserAppsConstants

/**
 * Says that the member has connected a tracker. If it is the phone's own, the card opens its
 * settings.
 */
export const ConnectedAppFeedCard = ({ name, openScreen }: CardRecord<'userApp'>) => {
  const { colors, own, styles, t } = useCardLook()
  if (!name) return null

  const app = name.charAt(0).toUpperCase() + name.slice(1)
  const uri = `${getBuildValue('ASSETS_URL')}/images/applications/small/${name.toLowerCase()}.png`
  const content = (
    <>
      <View style={[styles.icon, styles.iconContainer, look.disc]}>
        <Image resizeMode="contain" source={{ uri }} style={look.picture} />
      </View>
      <View style={layout.texts}>
        <Text style={[styles.rowTitle, look.title, own.rowTitle]}>
          {t(name === VANDREL ? 'feeds.app.stepstracker' : 'feeds.app.title', { app })}
        </Text>
        {name !== VANDREL && (
          <Text style={[styles.rowSubtitle, look.subtitle, own.rowSubtitle]}>
            {t('feeds.app.subtitle')}
          </Text>
        )}
      </View>
      <SuccessMark color={colors.primary} style={styles.successContainer} />
    </>
  )
  if (name !== (isIOS ? APPLE : VANDREL)) return <View style={styles.container}>{content}</View>
  return (
    <Pressable
      onPress={() => openScreen(isIOS ? ScreenNames.MORE_IOS_HEALTH : ScreenNames.MORE_SETTINGS)}
      role="button"
      style={styles.container}
    >
      {content}
    </Pressable>
  )
}

const look = StyleSheet.create({
  disc: { backgroundColor: '#d4f5b1' },
  picture: { height: 28, width: 28 },
  title: { paddingRight: 25 },
  subtitle: { fontWeight: 'normal' },
})
