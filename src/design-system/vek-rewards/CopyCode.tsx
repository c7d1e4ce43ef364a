import { useEffect, useState } from 'react'
import { Pressable, View } from 'react-native'
import { copyText } from '@/device/clipboard'
import { useTranslation } from '@/i18n'
import { makeStyles, readableOn, Text } from '@/theme'

interface CopyCodeProps {
  code?: string | null
  /**
   * "list" shows the short code in the list of the member's rewards. Anything else shows the box
   * that copies the code.
   */
  type?: string
  pdf?: boolean | string
  downloadPdf?: () => void
  openModal?: () => void
  truncate?: (text: string, length: number) => string
}

export const CopyCode = ({ type, ...inputs }: CopyCodeProps) =>
  type === 'list' ? <ShortCode {...inputs} /> : <WholeCode code={inputs.code} />

const ShortCode = ({ code, downloadPdf, openModal, pdf, truncate }: CopyCodeProps) => {
  const styles = useStyles()
  const t = useTranslation()
  return (
    <View style={styles.pill}>
      <Text numberOfLines={1} style={styles.shortCode}>
        {pdf || !code ? '' : (truncate?.(code, 9) ?? code)}
      </Text>
      <Pressable
        onPress={() => (pdf ? downloadPdf : openModal)?.()}
        role="button"
        style={styles.action}
      >
        <Text style={styles.actionText}>
          {t(pdf ? 'myrewards.download.pdf' : 'myrewards.viewCode').toUpperCase()}
        </Text>
      </Pressable>
    </View>
  )
}

const WholeCode = ({ code }: CopyCodeProps) => {
  const styles = useStyles()
  const t = useTranslation()
  const [isCopied, setIsCopied] = useState(false)
  useEffect(() => {
    if (!isCopied) return
    const timer = setTimeout(() => setIsCopied(false), 500)
    return () => clearTimeout(timer)
  }, [isCopied])
  const copy = async () => {
    if (await copyText(code ?? '')) setIsCopied(true)
  }
  return (
    <Pressable onPress={copy} role="button" style={[styles.box, isCopied && styles.copiedBox]}>
      <Text aria-live="polite" style={[styles.wholeCode, isCopied && styles.copiedText]}>
        {isCopied ? t('global.copied') : code}
      </Text>
    </Pressable>
  )
}

const useStyles = makeStyles(({ colors, fontBold, fontColor }) => ({
  pill: {
    alignItems: 'center',
    backgroundColor: colors.grey20,
    borderRadius: 20,
    flexDirection: 'row',
    minHeight: 40,
    overflow: 'hidden',
  },
  shortCode: { ...fontBold, color: fontColor.primary, flex: 1, fontSize: 13, paddingLeft: 12 },
  action: {
    alignSelf: 'stretch',
    backgroundColor: colors.primary,
    justifyContent: 'center',
    maxWidth: '70%',
    paddingHorizontal: 12,
  },
  actionText: { ...fontBold, color: readableOn(colors.primary), fontSize: 11, textAlign: 'center' },
  box: {
    alignSelf: 'stretch',
    backgroundColor: colors.grey20,
    borderRadius: 20,
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 12,
  },
  wholeCode: { ...fontBold, color: fontColor.primary, fontSize: 16, textAlign: 'center' },
  copiedBox: { backgroundColor: colors.orange },
  copiedText: { color: colors.constWhite },
}))
