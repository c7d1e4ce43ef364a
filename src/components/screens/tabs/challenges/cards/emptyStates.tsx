import { Image, StyleSheet, View } from 'react-native'
import { getBuildValue } from '@/config/build'
import { successAnimation } from '@/design-system/vek-ui'
import { VectorAnimation } from '@/device/VectorAnimation'
import { useTranslation } from '@/i18n'
import { BoldText } from '@/shell/ui'

export const RegisteredToAllChallenges = () => {
  const t = useTranslation()
  return (
    <View style={styles.column}>
      <VectorAnimation autoPlay loop={false} source={successAnimation} style={styles.animation} />
      <BoldText style={[styles.text, styles.narrow]}>
        {t('ds-challenges.registered_to_all.title')}
      </BoldText>
    </View>
  )
}

export const NoActiveChallenges = () => {
  const t = useTranslation()
  const uri = `${getBuildValue('ASSETS_URL')}/qel/static/img/challenge/no_challenges.png`
  return (
    <View style={styles.column}>
      <Image resizeMode="contain" source={{ uri }} style={styles.picture} />
      <BoldText style={styles.text}>{t('ds-challenges.noActiveChallenges_title')}</BoldText>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  animation: { height: 50, width: 50 },
  picture: { height: 288, width: '80%' },
  text: { marginHorizontal: 20, textAlign: 'center' },
  narrow: { maxWidth: 210 },
})
