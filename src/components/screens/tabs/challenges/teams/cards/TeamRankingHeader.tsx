import { useTranslation } from '@/i18n'
import { RichText } from '@/shell/kit/RichText/RichText'
import { RegularText } from '@/shell/ui'
import { useLocale } from '@/state'
import { makeStyles } from '@/theme'
import { getOrdinals } from '@/utils/ordinals'

interface TeamRankingHeaderProps {
  rank?: number
  /** How many teams are ranked. */
  rankDesc?: number
  contribution?: string
  contributionKey?: string
}

export const TeamRankingHeader = ({
  contribution,
  contributionKey = 'ds-challenges.team.challenge-card.started-in-progress.with-activity',
  rank,
  rankDesc,
}: TeamRankingHeaderProps) => {
  const t = useTranslation()
  const styles = useStyles()
  const language = useLocale()
  return (
    <>
      {contribution ? (
        <RegularText style={styles.line}>
          <RichText
            spans={{ 0: { style: styles.bold } }}
            text={t(contributionKey, { contribution })}
          />
        </RegularText>
      ) : null}
      {rank && rankDesc ? (
        <RegularText size={24} style={[styles.bold, styles.position]}>
          {`${rank}${getOrdinals(rank, language)}/${rankDesc}`}
        </RegularText>
      ) : null}
    </>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  line: { lineHeight: 24, textAlign: 'center' },
  bold: { color: colors.primaryText, fontWeight: 'bold' },
  position: { marginBottom: 8, marginTop: 16 },
}))
