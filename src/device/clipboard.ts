import { setStringAsync } from 'expo-clipboard'
import type { CopyText } from './clipboardTypes'

export const copyText: CopyText = text => setStringAsync(text).catch(() => false)
