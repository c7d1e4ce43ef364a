import { useState } from 'react'
import type { TextInputContentSizeChangeEvent } from 'react-native'

/** The height of a field of several lines that follows its content. */
export const useGrowingField = (text: string, { least, most }: { least: number; most: number }) => {
  const [content, setContent] = useState(0)
  // A browser never tells that the content has become lower than the field.
  if (!text && content) setContent(0)
  return {
    height: Math.min(Math.max(content, least), most),
    onContentSizeChange: ({ nativeEvent }: TextInputContentSizeChangeEvent) => {
      if (text) setContent(nativeEvent.contentSize.height)
    },
  }
}
