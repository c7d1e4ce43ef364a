import { View } from 'react-native'
import { ListEmptyComponent } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { useArticleStyles } from './articleStyles'

interface NoArticlesProps {
  loading?: boolean
  isExplorer?: boolean
  cardWidth?: number
}

/** Shows placeholders while articles are loading, and otherwise says that there are none. */
export const NoArticles = (props: NoArticlesProps) => {
  const styles = useArticleStyles()
  const t = useTranslation()
  return (
    <View style={!props.loading && styles.centred}>
      <ListEmptyComponent
        {...props}
        component="Article"
        description={t('articles.empty.description')}
        emptyView
        hasPlaceHolder
        title={t('articles.empty.title')}
      />
    </View>
  )
}
