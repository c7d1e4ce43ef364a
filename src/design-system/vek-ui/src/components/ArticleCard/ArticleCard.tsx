import { memo } from 'react'
import { View } from 'react-native'
import { isAndroid } from '@/config/platform'
import { charUtils } from '@/engine/utils'
import type { Article } from '@/engine/utils/records'
import { makeStyles, Text, useTheme } from '@/theme'
import { Label } from '../Label/Label'
import { ProgressiveImage } from '../ProgressiveImage/ProgressiveImage'
import { getArticlePictures } from './getArticlePictures'

interface ArticleCardProps {
  article?: Article | null
  /** Shows the article's tag, if it has one. */
  hasLabel?: boolean
  /** The compact form of a horizontal row: all cards are equally high. */
  isExplorer?: boolean
}

const Card = ({ article, hasLabel, isExplorer }: ArticleCardProps) => {
  const styles = useStyles()
  const { colors, fontColor } = useTheme()
  if (!article) return null
  const { tag, title } = article
  const { cover, thumbnail } = getArticlePictures(article)
  const showsLabel = Boolean(hasLabel && tag)
  return (
    <View
      style={[
        styles.frame,
        {
          backgroundColor: colors.white,
          borderColor: colors.grey40,
          boxShadow: `0 2px 4px ${colors.shadowColor}`,
        },
      ]}
    >
      <ProgressiveImage
        source={{ uri: cover }}
        style={styles.cover}
        thumbnailSource={{ uri: thumbnail }}
      />
      <View
        style={[styles.content, isExplorer && styles.compact, !tag?.gradient && styles.centred]}
      >
        {showsLabel && (
          <View style={styles.label}>
            <Label gradient={tag?.gradient?.colors} text={tag?.description} />
          </View>
        )}
        {title ? (
          <Text
            numberOfLines={isExplorer ? 2 : undefined}
            style={[
              styles.title,
              isExplorer && showsLabel && styles.tight,
              { color: fontColor.primary },
            ]}
          >
            {charUtils.stripHTML(title.rendered)}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

/** Cover, tag and title of an article. The list around it handles presses. */
export const ArticleCard = memo(Card)

const RADIUS = 10

const useStyles = makeStyles(({ fontBold }) => ({
  frame: {
    borderRadius: RADIUS,
    borderWidth: 1,
    marginVertical: 15,
    overflow: isAndroid ? 'hidden' : 'visible',
  },
  cover: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, height: 270 },
  content: { marginHorizontal: 16 },
  compact: { minHeight: 95 },
  centred: { justifyContent: 'center' },
  label: { justifyContent: 'flex-end', minHeight: 40 },
  title: { ...fontBold, fontSize: 20, lineHeight: 24, marginBottom: 16, marginTop: 20 },
  // The label and two lines share the compact height.
  tight: { marginBottom: 3, marginTop: 4 },
}))
