import { Pressable, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { makeStyles, useTheme } from '@/theme'
import { Categories, type Category } from './emojis'

interface EmojiCategoryTabBarProps {
  active: Category
  onPress: (category: Category) => void
  themeColor: string
}

export const EmojiCategoryTabBar = ({ active, onPress, themeColor }: EmojiCategoryTabBarProps) => {
  const t = useTranslation()
  const styles = useStyles()
  const { grey20, grey60, grey80 } = useTheme().colors
  return (
    <View role="tablist" style={styles.bar}>
      {Object.entries(Categories).map(([key, category]) => {
        const isActive = category === active
        return (
          <Pressable
            key={key}
            aria-label={t(`ds-challenges.team.emoji.${key}`)}
            aria-selected={isActive}
            onPress={() => onPress(category)}
            role="tab"
            style={[styles.tab, { borderBottomColor: isActive ? themeColor : grey20 }]}
          >
            <category.component color={isActive ? grey80 : grey60} />
          </Pressable>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  bar: {
    alignSelf: 'center',
    backgroundColor: colors.grey20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    flexDirection: 'row',
    height: 40,
    width: '80%',
  },
  tab: { alignItems: 'center', borderBottomWidth: 2, flex: 1, justifyContent: 'center' },
}))
