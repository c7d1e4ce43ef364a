import { Pressable, View } from 'react-native'
import { LeftArrow } from '@/icons'
import { makeStyles, Text, useTheme } from '@/theme'

interface BandTitleProps {
  title: string
  /** The text of the button that opens the whole list. */
  link?: string
  onPress?: () => void
}

export const BandTitle = ({ link, onPress, title }: BandTitleProps) => {
  const styles = useStyles()
  const { primary } = useTheme().colors
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {link ? (
        <Pressable
          aria-label={`${title}, ${link}`}
          onPress={onPress}
          role="button"
          style={styles.link}
        >
          <Text style={styles.linkText}>{link}</Text>
          <View style={styles.turned}>
            <LeftArrow color={primary} scale={0.75} />
          </View>
        </Pressable>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles(({ colors, fontBold, fontColor }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 44, paddingHorizontal: 20 },
  title: { ...fontBold, color: fontColor.secondary, flex: 1, fontSize: 20 },
  link: { alignItems: 'center', flexDirection: 'row', gap: 6, minHeight: 44 },
  linkText: { ...fontBold, color: colors.primaryText, fontSize: 14 },
  turned: { transform: [{ rotate: '180deg' }] },
}))
