import { memo, useEffect, useState, type ReactNode } from 'react'
import { Pressable, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles, textOn } from '@/theme'
import { CopiedIcon } from '../drawings'
import { getFontSize } from '../team'

interface TeamCodeBlockProps {
  code: string
  /** Resolves to whether the code was copied. */
  onCopyCode?: (code: string) => Promise<boolean>
  copiedCodeText: string
  shareCode: ReactNode
  shareText: string
}

const NOTICE_TIME = 2500

export const TeamCodeBlock = memo(function TeamCodeBlock({
  code,
  copiedCodeText,
  onCopyCode,
  shareCode,
  shareText,
}: TeamCodeBlockProps) {
  const t = useTranslation()
  const styles = useStyles()
  const [isCopied, setIsCopied] = useState(false)
  useEffect(() => {
    if (!isCopied) return
    const timer = setTimeout(() => setIsCopied(false), NOTICE_TIME)
    return () => clearTimeout(timer)
  }, [isCopied])

  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        {isCopied ? (
          <View role="alert" style={[styles.box, styles.notice]}>
            <CopiedIcon color={styles.copied.color} />
            <BoldText style={styles.copied}>{copiedCodeText}</BoldText>
          </View>
        ) : (
          <Pressable
            aria-label={t('ds-challenges.team.copy-code', { code })}
            onPress={() => onCopyCode?.(code).then(setIsCopied)}
            role="button"
            style={styles.box}
          >
            <BoldText style={styles.code}>{code}</BoldText>
          </Pressable>
        )}
        {shareCode}
      </View>
      <RegularText style={styles.text}>{shareText}</RegularText>
    </View>
  )
})

const useStyles = makeStyles(theme => {
  const { grey20, grey40, grey80, primary, primaryText, white } = theme.colors
  const centred = { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' } as const
  return {
    panel: { backgroundColor: grey20, borderRadius: 16, gap: 12, padding: 16 },
    row: { ...centred, flexWrap: 'wrap', gap: 16 },
    box: {
      ...centred,
      backgroundColor: white,
      borderRadius: 8,
      gap: 8,
      minHeight: 48,
      minWidth: 118,
      paddingHorizontal: 12,
    },
    notice: { backgroundColor: grey40 },
    copied: { color: textOn(grey40, primary) },
    code: { color: primaryText, fontSize: getFontSize(theme, 'myTeam.code', 20) },
    text: {
      color: grey80,
      fontSize: getFontSize(theme, 'myTeam.shareCode', 12),
      textAlign: 'center',
    },
  }
})
