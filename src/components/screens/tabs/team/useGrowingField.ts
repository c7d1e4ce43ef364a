import { useState } from 'react'
import { Platform, type TextInputContentSizeChangeEvent } from 'react-native'

/** Returns the size of a multiline text field that grows with its content, up to `most` points. */
export const useGrowingField = (
  text: string,
  { least, most }: { least: number; most?: number },
) => {
  const [content, setContent] = useState(0)
  // A browser does not report when the content becomes lower than the field.
  if (!text && content) setContent(0)
  // On phones, a text field grows by itself. With a fixed height, iOS would stop reporting the size
  // of the content.
  if (Platform.OS !== 'web') return { size: { maxHeight: most, minHeight: least } }
  return {
    size: { height: Math.min(Math.max(content, least), most ?? Infinity) },
    onContentSizeChange: ({ nativeEvent }: TextInputContentSizeChangeEvent) =>
      setContent(nativeEvent.contentSize.height),
  }
}
