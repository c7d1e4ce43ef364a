import { Image, View, type ImageSourcePropType } from 'react-native'
import { useTranslation } from '@/i18n'
import { makeStyles, Text, useTheme } from '@/theme'

interface ArticleSponsoringProps {
  /** A translation key, and the logo: a packaged picture or a URL. */
  goldContext: { text: string; image: ImageSourcePropType | string }
}

/** Names the sponsor of an article. */
export const ArticleSponsoring = ({ goldContext: { text, image } }: ArticleSponsoringProps) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const t = useTranslation()
  return (
    <View style={[styles.strip, { borderColor: colors.grey20 }]}>
      <Text style={[styles.text, { color: colors.black }]}>{t(text)}</Text>
      <Image
        resizeMode="contain"
        source={typeof image === 'string' ? { uri: image } : image}
        style={styles.logo}
      />
    </View>
  )
}

const useStyles = makeStyles(({ font }) => ({
  strip: {
    alignItems: 'center',
    borderBottomWidth: 1,
    borderTopWidth: 1,
    marginTop: 20,
    paddingVertical: 20,
  },
  text: { ...font, fontSize: 12 },
  logo: { height: 57, marginTop: 20, width: 219 },
}))
