import { useScrollToTop } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { withAppContext } from '@/shell/contexts'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, useGiveWay, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { compose, injectArticles, withI18n, type InputsOf } from '@/state'
import {
  getAreCollectionsAwaited,
  getHasLatestFailed,
  getHasMostViewedFailed,
} from '@/state/article/selectors'
import { BandTitle } from './bands/BandTitle'
import { HorizontalArticleList } from './bands/HorizontalArticleList'
import { TopicList } from './bands/TopicList'
import { useCollections } from './useCollections'

const wrap = compose(injectArticles, withAppContext, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.EXPLORER_HOME>

const Screen = ({
  categories,
  explorerError,
  hasArticlesTab,
  hasCollection,
  isArticlesLoaded,
  isMostViewedArticlesLoaded,
  latestArticles,
  mostViewedArticlesFromStore,
  navigation,
  t,
}: Props) => {
  const load = useCollections()
  const isAwaited = useSelector(getAreCollectionsAwaited)
  const hasLatestFailed = useSelector(getHasLatestFailed)
  const hasMostViewedFailed = useSelector(getHasMostViewedFailed)
  const bands = useRef<ScrollView>(null)
  useScrollToTop(bands)

  // Without collections, this screen only leads on to the list of articles, and does so once.
  const [hasLedOn, setHasLedOn] = useState(false)
  if (hasCollection && hasLedOn) setHasLedOn(false)
  useGiveWay(!hasCollection && !hasLedOn, () => {
    setHasLedOn(true)
    navigation.navigate(ScreenNames.ARTICLES_LIST)
  })

  return (
    <ScreenContainer>
      <ScreenHeader
        backAction={navigation.goBack}
        title={t('blog.index.title')}
        withBack={hasArticlesTab === false}
        withProfile
      />
      {explorerError ? (
        <ExplorerEmptyState onRetry={load} />
      ) : (
        <ScrollView ref={bands}>
          <BandTitle
            link={t('blog.index.une.subtitle.link')}
            onPress={() =>
              navigation.navigate(ScreenNames.ARTICLES_LIST, {
                pageViewType: 'Latest articles list',
              })
            }
            title={t('blog.index.une.title.link')}
          />
          <HorizontalArticleList
            articles={latestArticles}
            hasFailed={hasLatestFailed}
            loading={isArticlesLoaded || isAwaited}
            onRetry={load}
          />
          <BandTitle title={t('blog.index.topic.title')} />
          {categories && <TopicList categories={categories} />}
          <BandTitle
            link={t('blog.index.most.subtitle.link')}
            onPress={() =>
              navigation.navigate(ScreenNames.MOST_VIEWED_ARTICLES, {
                pageViewType: 'Most viewed articles list',
              })
            }
            title={t('blog.index.most.title.link')}
          />
          <HorizontalArticleList
            articles={mostViewedArticlesFromStore}
            hasFailed={hasMostViewedFailed}
            loading={isMostViewedArticlesLoaded || isAwaited}
            onRetry={load}
          />
        </ScrollView>
      )}
    </ScreenContainer>
  )
}

export const ExplorerScreen = defineScreen(ScreenNames.EXPLORER_HOME, wrap(Screen))

const ExplorerEmptyState = ({ onRetry }: { onRetry: () => void }) => (
  <LoadState hasFailed onRetry={onRetry} />
)
