import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import type { ArticleCollection } from '@/engine/utils/records'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import {
  defineScreen,
  readParams,
  useGiveWay,
  useOpenScreen,
  type ScreenProps,
} from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { injectArticles, type InputsOf, type RootState } from '@/state'
import * as selectors from '@/state/article/selectors'
import { useArticleStyles } from './articleStyles'
import { ArticleList } from './lists/ArticleList'
import { CategoryHeader, COLLAPSE } from './lists/CategoryHeader'
import { useArticlePages, type ArticleSource } from './lists/useArticlePages'
import { useCollections } from './useCollections'

type Props = InputsOf<typeof injectArticles> & ScreenProps<typeof ScreenNames.ARTICLES_BY_CATEGORY>

const Screen = ({ categories, explorerError, getArticlesByCategory, navigation, route }: Props) => {
  const load = useCollections(lacksTopics)
  const resets = useSelector(selectors.getArticleResets)
  const { category, ...params } = readParams(route, {
    category: 'record',
    id: 'text',
    tag: 'number',
  })
  const wanted = String(category?.id ?? params.id ?? params.tag)
  const shown = category?.name
    ? category
    : categories?.find(({ wordpressTag }) => String(wordpressTag) === wanted)
  const tag = shown?.wordpressTag
  const openScreen = useOpenScreen()
  useGiveWay(!tag && Boolean(categories), () => {
    // In some editions, this screen is also in a stack without `EXPLORER_HOME`.
    const isInExplorer = navigation.getState().routeNames.includes(ScreenNames.EXPLORER_HOME)
    if (isInExplorer) navigation.popTo(ScreenNames.EXPLORER_HOME)
    else openScreen(ScreenNames.EXPLORER_HOME)
  })

  if (!shown || !tag) return <LoadState hasFailed={explorerError} onRetry={load} withBack />
  // The `key` starts a new list for another topic or language.
  return <Topic key={`${tag} ${resets}`} category={shown} read={getArticlesByCategory} tag={tag} />
}

export const ArticlesByCategoryScreen = defineScreen(
  ScreenNames.ARTICLES_BY_CATEGORY,
  injectArticles(Screen),
)

const lacksTopics = (state: RootState) =>
  !selectors.loading(state) &&
  !selectors.categoriesLoading(state) &&
  (!selectors.getCategories(state) || !selectors.getTagsId(state))

interface TopicProps {
  category: ArticleCollection
  tag: number
  read: Props['getArticlesByCategory']
}

const Topic = ({ category, read, tag }: TopicProps) => {
  const styles = useArticleStyles()
  const scrollY = useSharedValue(0)
  const [categoryHeight, setCategoryHeight] = useState(350)
  const [hideHeader, setHideHeader] = useState(false)
  const source = useMemo<ArticleSource>(
    () => ({ perPage: 9, read: (perPage, offset) => read(tag, perPage, offset) }),
    [read, tag],
  )
  const pages = useArticlePages(source)
  return (
    <ScreenContainer>
      <View style={styles.page}>
        <CategoryHeader
          category={category}
          categoryHeight={categoryHeight}
          hideHeader={hideHeader}
          // A covered screen has a height of 0 in a browser, which is ignored.
          onHeight={height => height > 0 && setCategoryHeight(height)}
          scrollY={scrollY}
        />
        <ArticleList
          {...pages}
          category={category}
          ListHeaderComponent={<View style={{ height: categoryHeight }} />}
          onRefresh={pages.onLoadMore}
          onScroll={({ nativeEvent: { contentOffset } }) => {
            scrollY.set(contentOffset.y)
            setHideHeader(contentOffset.y > COLLAPSE)
          }}
          scrollEventThrottle={16}
        />
      </View>
    </ScreenContainer>
  )
}
