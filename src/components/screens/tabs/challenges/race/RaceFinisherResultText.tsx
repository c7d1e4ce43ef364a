import { i18n, useTranslation } from '@/i18n'
import { RichText } from '@/shell/kit/RichText/RichText'
import { useLocale } from '@/state'
import { getLightTheme, getThemeToken, Text, useTheme } from '@/theme'
import { formatRaceText } from '@/utils/raceText'
import { congratulate } from '../congratulate'
import type { RaceResult } from './raceReads'
import { formatPosition, formatRaceTime } from './raceTexts'

interface RaceFinisherResultTextProps {
  result: RaceResult
  /** False on a share card, which ignores dark mode and the system's font size. */
  isRaceResultScreen?: boolean
}

/** Congratulates a finisher, and shows their time and places. */
export const RaceFinisherResultText = ({
  isRaceResultScreen = false,
  result: { category, count, firstName, rankDesc, score },
}: RaceFinisherResultTextProps) => {
  const t = useTranslation()
  const theme = useTheme()
  const language = useLocale()
  const { colors, fontBold, fontRegular } = theme

  const color = isRaceResultScreen ? colors.black : colors.constBlack
  const accents = isRaceResultScreen ? theme : getLightTheme()
  const accent = getThemeToken(accents, 'race.userRankingPositionText', accents.colors.primaryText)
  const bold = { fontFamily: fontBold.fontFamily, fontWeight: fontBold.fontWeight }
  const paragraph = {
    allowFontScaling: isRaceResultScreen,
    style: [PARAGRAPH, { color, fontFamily: fontRegular.fontFamily }],
  }
  const generalKey = i18n.exists('ds-challenges.race.panel_general_position_trans')
    ? 'ds-challenges.race.panel_general_position_trans'
    : 'ds-challenges.race.panel_general_position'

  return (
    <>
      <Text {...paragraph}>
        {congratulate(t, 'ds-challenges.race.panel_congratulation', firstName)}
      </Text>
      {rankDesc && count ? (
        <>
          <RichText
            {...paragraph}
            spans={{ 0: { style: bold }, 1: { style: [bold, { color: accent }] } }}
            text={t(generalKey, {
              general_position: formatPosition(rankDesc, language),
              general_finishers: count,
              time: formatRaceTime(score),
            })}
          />
          {category?.rankDesc && category.count ? (
            <Text {...paragraph}>
              {formatRaceText(
                t('ds-challenges.race.panel_category_position', {
                  category_position: formatPosition(category.rankDesc, language),
                  category_finishers: category.count,
                }),
              )}
            </Text>
          ) : null}
        </>
      ) : null}
    </>
  )
}

const PARAGRAPH = {
  alignSelf: 'stretch',
  fontSize: 14,
  lineHeight: 20,
  paddingHorizontal: '10%',
  textAlign: 'center',
} as const
