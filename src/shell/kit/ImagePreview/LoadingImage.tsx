import { useCallback, useState } from 'react'
import { ActivityIndicator, Image, StyleSheet, type ImageProps } from 'react-native'
import { useTheme } from '@/theme'

/**
 * An image with a spinner above it until it has loaded or failed. The parent positions the spinner.
 */
export const LoadingImage = (props: ImageProps) => {
  const { colors } = useTheme()
  const [isLoading, setIsLoading] = useState(true)
  // The handlers are stable, since a browser loads the image again for each new one.
  const start = useCallback(() => setIsLoading(true), [])
  const end = useCallback(() => setIsLoading(false), [])
  return (
    <>
      <Image {...props} onLoadStart={start} onLoadEnd={end} />
      {isLoading && hasPicture(props.source) && (
        <ActivityIndicator color={colors.primary} size="small" style={styles.spinner} />
      )}
    </>
  )
}

const hasPicture = (source: ImageProps['source']) =>
  typeof source === 'object' && !Array.isArray(source)
    ? Boolean((source as { uri?: string } | null)?.uri)
    : Boolean(source)

const styles = StyleSheet.create({ spinner: { position: 'absolute' } })
