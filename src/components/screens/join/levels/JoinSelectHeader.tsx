import { useTranslation } from '@/i18n'
import { HandShake } from '@/icons'
import { Text } from '@/theme'
import { useJoinStyles } from '../parts/joinStyles'

export const JoinSelectHeader = () => {
  const styles = useJoinStyles()
  const t = useTranslation()
  return (
    <>
      <HandShake />
      <Text role="heading" style={styles.title}>
        {t('join.select.title')}
      </Text>
      <Text style={styles.subtitle}>{t('join.select.subtitle')}</Text>
    </>
  )
}
