import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { LeftArrow } from '@/icons'
import { useGoBack } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { Text, useTheme } from '@/theme'
import { useArticleStyles } from '../articleStyles'

/** The large title of a list, below a back button. */
export const ListHeader = ({ title }: { title: string }) => {
  const { inset, largeTitle, onPage } = useArticleStyles()
  const { black } = useTheme().colors
  return (
    <View>
      <BackChevron>
        <LeftArrow color={black} scale={1.65} />
      </BackChevron>
      <Text role="heading" style={[largeTitle, onPage, inset]}>
        {title}
      </Text>
    </View>
  )
}

export const BackChevron = ({ children }: { children: ReactNode }) => {
  const t = useTranslation()
  const goBack = useGoBack()
  return (
    <Pressable
      aria-label={t('global.button.back')}
      onPress={goBack}
      role="button"
      style={styles.back}
    >
      {children}
    </Pressable>
  )
}

export const BAR_HEIGHT = 60

const styles = StyleSheet.create({
  back: { alignItems: 'center', height: BAR_HEIGHT, justifyContent: 'center', width: 56 },
})
