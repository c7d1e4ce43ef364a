import type { ReactNode } from 'react'
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { getArticlePictures } from '@/design-system/vek-ui'
import { charUtils } from '@/engine/utils'
import type { Article } from '@/engine/utils/records'
import { Text, useTheme } from '@/theme'
import { useArticleStyles } from '../articleStyles'

/** The article's picture, with the title and the label on top. */
export const ArticleHero = ({ article, label }: { article: Article; label: ReactNode }) => {
  const { largeTitle } = useArticleStyles()
  const { primary } = useTheme().colors
  const { height } = useWindowDimensions()
  const { cover } = getArticlePictures(article)
  const title = charUtils.stripHTML(article.title?.rendered)
  return (
    <View style={[styles.hero, { backgroundColor: primary, minHeight: Math.trunc(height * 0.66) }]}>
      {cover ? <Image source={{ uri: cover }} style={StyleSheet.absoluteFill} /> : null}
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      {title ? (
        <Text role="heading" style={largeTitle}>
          {title}
        </Text>
      ) : null}
      <View style={styles.label}>{label}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  hero: { justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 80 },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  label: { bottom: 24, left: 20, position: 'absolute' },
})
