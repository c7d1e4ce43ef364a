import { LinearGradient } from 'expo-linear-gradient'
import { FlatList } from 'react-native'
import { ScreenNames } from '@/config/routes'
import type { ArticleCollection } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { ScalePressable } from '@/shell/kit/ScalePressable/ScalePressable'
import { useOpenScreen } from '@/shell/navigation'
import { gradientOf, makeStyles, Text, useTheme } from '@/theme'
import { slant } from '../articleStyles'
import { getTopicParams } from '../getTopicParams'

export const TopicList = ({ categories }: { categories: ArticleCollection[] }) => {
  const styles = useStyles()
  const openScreen = useOpenScreen()
  const open = (category: ArticleCollection) =>
    openScreen(ScreenNames.ARTICLES_BY_CATEGORY, getTopicParams(category))
  return (
    <FlatList
      contentContainerStyle={styles.row}
      data={categories}
      horizontal
      keyExtractor={({ _id }) => String(_id)}
      renderItem={({ item }) => (
        <ScalePressable activeScale={1} onPress={() => open(item)} style={styles.item}>
          <TopicCard tag={item} />
        </ScalePressable>
      )}
      showsHorizontalScrollIndicator={false}
    />
  )
}

const TopicCard = ({ tag: { count, gradient, name } }: { tag: ArticleCollection }) => {
  const styles = useStyles()
  const t = useTranslation()
  const colors = gradientOf(gradient?.colors, useTheme().colors.primary)
  return (
    <LinearGradient
      {...slant}
      colors={colors}
      style={[styles.card, { boxShadow: `0 3px 8px -3px ${colors[0]}` }]}
    >
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {count !== undefined && <Text style={styles.count}>{t('topicWithCount', { count })}</Text>}
    </LinearGradient>
  )
}

const useStyles = makeStyles(({ colors, fontBody2, fontTitle4 }) => ({
  row: { paddingBottom: 20, paddingLeft: 15, paddingRight: 30, paddingTop: 10 },
  item: { marginHorizontal: 5 },
  card: {
    borderColor: colors.grey40,
    borderRadius: 10,
    borderWidth: 0.5,
    height: 130,
    justifyContent: 'flex-end',
    maxWidth: 180,
    // A minimum, since a long word needs more width in some editions' fonts.
    minWidth: 135,
    padding: 12,
  },
  name: { ...fontTitle4, color: colors.constWhite, fontSize: 16, lineHeight: 18 },
  count: { ...fontBody2, color: colors.constWhite },
}))
