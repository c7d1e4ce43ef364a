import { useSelector } from 'react-redux'
import { dayjs } from '@/config/dates'
import { CalendarCheck, CheckCircle } from '@/design-system/vek-icons'
import { productsSelectors } from '@/engine/store'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { Gift } from '@/icons'
import { useTheme } from '@/theme'
import { ImageContainer } from './containers'
import { DescriptionSection } from './DescriptionSection'
import { ProductDescriptionSection } from './ProductDescriptionSection'
import { useInMembersUnits } from './useInMembersUnits'

/** The long texts at the end of a challenge's page. */
export const ChallengeDescription = ({ challenge }: { challenge: Challenge }) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const products = useSelector(productsSelectors.productsDataSelector)
  const { content, rewardConditions, rewardCover, rewardName, title } = challenge.display ?? {}
  const { start, end } = challenge.timeframe ?? {}
  const description = useInMembersUnits(content)
  return (
    <>
      {description ? <DescriptionSection html={style} label={title} text={description} /> : null}
      {rewardCover ? <ImageContainer source={{ uri: rewardCover }} /> : null}
      {products?.map(product => (
        <ProductDescriptionSection key={product._id} htmlStyle={style} product={product} />
      ))}
      {rewardName ? (
        <DescriptionSection
          html={style}
          icon={<Gift color={colors.grey100} />}
          text={rewardName}
          title={t('challenges.prizes.title')}
        />
      ) : null}
      {start && end ? (
        <DescriptionSection
          html={style}
          icon={<CalendarCheck color={colors.grey100} />}
          text={t('challenges.timeframe.text', {
            startDate: dayjs(start).format('DD MMMM'),
            endDate: dayjs(end).format('DD MMMM'),
          })}
          title={t('challenges.timeframe.title')}
        />
      ) : null}
      {rewardConditions ? (
        <DescriptionSection
          html={style}
          icon={<CheckCircle color={colors.grey100} />}
          text={rewardConditions}
          title={t('challenges.conditions.title')}
        />
      ) : null}
    </>
  )
}

const style = `<style>
  body, p { font-size: 14px; line-height: 24px; margin-left: 0; padding: 0; text-align: left; }
  body { color: #1e1e1c; }
  img { max-width: 100%; }
</style>`
