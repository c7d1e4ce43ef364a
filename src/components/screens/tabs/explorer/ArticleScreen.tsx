import { LinearGradient } from 'expo-linear-gradient'
import { useRef } from 'react'
import {
  Pressable,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { useSelector } from 'react-redux'
import { getPlatform } from '@/config/build'
import { ScreenNames } from '@/config/routes'
import { AnimatedHeader, Label } from '@/design-system/vek-ui'
import { withAppContext } from '@/shell/contexts'
import { HtmlWebView } from '@/shell/kit/HtmlWebView/HtmlWebView'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { useGoBack } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, readParams, type ScreenProps } from '@/shell/navigation'
import { compose, getStoreClientId, injectArticle, type InputsOf } from '@/state'
import { withTheme } from '@/theme'
import { brazeEvents, engagement, mixpanelEvents, MixpanelService } from '@/tracking'
import { ArticleHero } from './article/ArticleHero'
import { articleStyle, getBodyHtml, getPageContent, getShareOptions } from './article/articlePage'
import { useArticleStyles } from './articleStyles'
import { getTopicParams } from './getTopicParams'

const wrap = compose(injectArticle, withAppContext, withTheme)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.ARTICLE_DETAILS>

/** A link can open another article in the same screen. The `key` then mounts a new page. */
const Screen = (props: Props) => <Page key={props.slug} {...props} />

export const ArticleScreen = defineScreen(ScreenNames.ARTICLE_DETAILS, wrap(Screen))

const Page = ({
  article,
  categories,
  hasArticleFailed,
  hasCollection,
  hasNoArticlesTag,
  navigation,
  retryArticle,
  route,
  theme: { colors },
}: Props) => {
  const { inset, page } = useArticleStyles()
  const goBack = useGoBack()
  const { category } = readParams(route, { category: 'record' })
  const onReading = useReadMark(article?.slug, category?.label)
  if (!article) return <LoadState hasFailed={hasArticleFailed} onRetry={retryArticle} withBack />

  const getLabel = () => {
    if (!hasCollection) return !hasNoArticlesTag && <Label text={article.tag?.description} />
    const topic =
      category ??
      categories?.find(({ wordpressTag }) => article.tags?.some(tag => tag === wordpressTag))
    if (!topic?.label) return null
    const params = getTopicParams(topic)
    return (
      <Pressable
        hitSlop={10}
        onPress={() => navigation.navigate(ScreenNames.ARTICLES_BY_CATEGORY, params, { pop: true })}
        role="button"
      >
        <Label gradient={topic.gradient?.colors} text={topic.label} />
      </Pressable>
    )
  }
  const share = getShareOptions(article)
  const body = getBodyHtml(article)
  // This class marks articles from the blog's page builder, which have margins of their own.
  const isFullWidth = body.includes('et_pb_section')
  return (
    <View style={page}>
      <AnimatedHeader
        back={goBack}
        mixpanelEvents={mixpanelEvents}
        mixpanelService={MixpanelService}
        onReading={onReading}
        platform={getPlatform()}
        share={share}
        title={share.title}
      >
        <ArticleHero article={article} label={getLabel()} />
        <View style={[styles.body, !isFullWidth && inset]}>
          {body ? (
            <HtmlWebView
              content={getPageContent(article)}
              htmlStyle={articleStyle}
              placeHolderStyle={isFullWidth && styles.placeholder}
              title={share.title}
            />
          ) : null}
        </View>
      </AnimatedHeader>
      <LinearGradient colors={[`${colors.white}00`, colors.white]} style={styles.fade} />
    </View>
  )
}

/** Returns a scroll handler that tracks the article as read once half of it has been scrolled. */
const useReadMark = (slug?: string, collection?: string) => {
  const clientId = useSelector(getStoreClientId)
  const isRead = useRef(false)
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const half = (contentSize.height - layoutMeasurement.height) / 2
    if (isRead.current || (half > 0 && contentOffset.y <= half)) return
    isRead.current = true
    MixpanelService.track('Article read', { slug, clientId, collection })
    engagement.logCustomEvent(brazeEvents.ARTICLE_READ, { clientId, slug })
  }
}

const FADE = 90

const styles = StyleSheet.create({
  body: { paddingBottom: FADE, paddingTop: 10 },
  placeholder: { paddingHorizontal: 20, paddingTop: 10 },
  fade: { bottom: 0, height: FADE, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
})
