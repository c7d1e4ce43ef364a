import { Pressable, View } from 'react-native'
import { dayjs } from '@/config/dates'
import type { IsoDate } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { RegularText } from '@/shell/ui'
import { useOpenPage } from '@/shell/webPages'
import { makeStyles, useTheme } from '@/theme'

export const ChallengeActivitiesFooter = ({
  challengeStartedAt,
}: {
  challengeStartedAt?: IsoDate
}) => {
  const t = useTranslation()
  const styles = useStyles()
  const { primaryText } = useTheme().colors
  const openPage = useOpenPage()
  return (
    <View style={styles.column}>
      {challengeStartedAt ? (
        <RegularText style={styles.start}>
          {t('ds-challenges.challengeactivities.startedat', {
            date: dayjs(challengeStartedAt).format('LLLL'),
          })}
        </RegularText>
      ) : null}
      <Pressable onPress={() => openPage(t('more.contact.zendeskUrl'))} role="link">
        <RegularText style={styles.help}>
          {`${t('ds-challenges.challengeactivities.faq.title')} `}
        </RegularText>
        <RegularText style={styles.help}>
          {t('ds-challenges.challengeactivities.faq.subtitle')}
          <RegularText color={primaryText} size={12}>
            {t('ds-challenges.challengeactivities.faq.button')}
          </RegularText>
        </RegularText>
      </Pressable>
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  column: { alignItems: 'center' },
  start: { color: colors.black, lineHeight: 24, marginBottom: 16, textAlign: 'center', width: 222 },
  help: {
    color: colors.grey80,
    fontSize: 12,
    lineHeight: 16,
    paddingHorizontal: 20,
    textAlign: 'center',
  },
}))
