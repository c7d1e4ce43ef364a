import { memo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { BlogArticleCard } from '@/design-system/vek-ui'
import type { Article, ArticleCollection } from '@/engine/utils/records'
import { ScalePressable } from '@/shell/kit/ScalePressable/ScalePressable'
import { useOpenScreen } from '@/shell/navigation'
import { mixpanelParams } from '@/tracking'

interface ArticleLinkProps {
  article: Article
  /** The topic, when the card is in the list of one. */
  category?: ArticleCollection
  hasLabel?: boolean
  isExplorer?: boolean
  style?: StyleProp<ViewStyle>
}

const Link = ({ article, category, hasLabel, isExplorer, style }: ArticleLinkProps) => {
  const openScreen = useOpenScreen()
  const open = () =>
    openScreen(ScreenNames.ARTICLE_DETAILS, {
      slug: article.slug ?? '',
      pageViewType: mixpanelParams.ARTICLE,
      ...(category && { category }),
    })
  return (
    <ScalePressable
      activeScale={isExplorer ? 1 : undefined}
      onPress={open}
      style={style}
      testID="article-card"
    >
      <BlogArticleCard article={article} hasLabel={hasLabel} isExplorer={isExplorer} />
    </ScalePressable>
  )
}

/** A card that opens its article. */
export const ArticleLink = memo(Link)

export const getArticleKey = ({ id, slug }: Article) => slug ?? String(id)
