import { Image, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { makeStyles, Text } from '@/theme'

export const PrivateProfileNotice = ({ first_name = '' }: { first_name?: string }) => {
  const styles = useStyles()
  const t = useTranslation()
  return (
    <View style={styles.notice}>
      <Image
        resizeMode="contain"
        source={require('@/assets/img/profile/privateProfile.png')}
        style={styles.picture}
      />
      <Text style={styles.text}>{t('profile.private.text', { userName: first_name })}</Text>
    </View>
  )
}

const useStyles = makeStyles(({ font, fontColor }) => ({
  notice: { alignItems: 'center', gap: 20, paddingHorizontal: 20, paddingTop: 40 },
  picture: { height: 160, width: 160 },
  text: { ...font, color: fontColor.secondary, fontSize: 18, textAlign: 'center' },
}))
