import { useState } from 'react'
import { Platform, type TextInputContentSizeChangeEvent } from 'react-native'

/** The size of a field of several lines that follows its content. */
export const useGrowingField = (text: string, { least, most }: { least: number; most: number }) => {
  const [content, setContent] = useState(0)
  // A browser never tells that the content has become lower than the field.
  if (!text && content) setContent(0)
  // A phone's field grows by itself. Given a height, that of iOS would no longer tell of its content.
  if (Platform.OS !== 'web') return { size: { maxHeight: most, minHeight: least } }
  return {
    size: { height: Math.min(Math.max(content, least), most) },
    onContentSizeChange: ({ nativeEvent }: TextInputContentSizeChangeEvent) =>
      setContent(nativeEvent.contentSize.height),
  }
}
