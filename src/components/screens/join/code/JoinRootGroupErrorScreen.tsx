import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { defineScreen, type ScreenProps } from '@/shell/navigation'
import { Text } from '@/theme'
import { BackButton } from '../parts/BackButton'
import { JoinButton } from '../parts/JoinButton'
import { useJoinStyles } from '../parts/joinStyles'

/** Says that no company has the code. */
const Screen = ({ navigation }: ScreenProps<typeof ScreenNames.JOIN_ROOTGROUP_ERROR>) => {
  const styles = useJoinStyles()
  const t = useTranslation()
  const backToCode = () => navigation.popTo(ScreenNames.JOIN_ROOTGROUP, undefined, { merge: true })
  return (
    <ColoredPage contentStyle={styles.centred} header={<BackButton onPress={backToCode} />}>
      <Text role="heading" style={styles.title}>
        {t('marvo.join.group.errorTitle')}
      </Text>
      <Text style={styles.subtitle}>{t('marvo.join.group.errorBody')}</Text>
      <JoinButton onPress={backToCode} title={t('global.button.retry')} />
    </ColoredPage>
  )
}

export const JoinRootGroupErrorScreen = defineScreen(ScreenNames.JOIN_ROOTGROUP_ERROR, Screen)
