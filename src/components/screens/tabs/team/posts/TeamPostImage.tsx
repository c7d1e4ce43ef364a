import { Image, Pressable, StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { CloseRound } from '@/icons'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { makeStyles, useTheme } from '@/theme'

interface TeamPostImageProps {
  imageUrl?: string
  isLoading?: boolean
  withDelete?: boolean
  onDelete?: () => void
}

export const TeamPostImage = ({
  imageUrl,
  isLoading,
  onDelete,
  withDelete,
}: TeamPostImageProps) => {
  const styles = useStyles()
  const { colors, fontColor } = useTheme()
  const t = useTranslation()
  if (!imageUrl && !isLoading) return null
  return (
    <View style={styles.box}>
      {imageUrl ? (
        <Image resizeMode="cover" source={{ uri: imageUrl }} style={StyleSheet.absoluteFill} />
      ) : null}
      {withDelete && imageUrl ? (
        <Pressable
          aria-label={t('team.tab.feed.removePhoto')}
          hitSlop={10}
          onPress={() => onDelete?.()}
          role="button"
          style={styles.remove}
        >
          <CloseRound color={fontColor.primary} crossColor={colors.white} size={24} />
        </Pressable>
      ) : null}
      <LoadingIndicator isLoading={isLoading} size="large" />
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  box: {
    backgroundColor: colors.grey20,
    borderRadius: 10,
    height: 224,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // The button has its own background, since the photo may have any colour.
  remove: {
    backgroundColor: colors.white,
    borderRadius: 14,
    padding: 2,
    position: 'absolute',
    right: 10,
    top: 10,
  },
}))
