import { CheckCircle } from '@/design-system/vek-icons'
import { displayUtils } from '@/engine/utils'
import type { Product } from '@/engine/utils/records'
import { useLocale } from '@/state'
import { useTheme } from '@/theme'
import { ImageContainer } from './containers'
import { DescriptionSection } from './DescriptionSection'

interface ProductDescriptionSectionProps {
  product: Product
  htmlStyle?: string
}

export const ProductDescriptionSection = ({
  product: { display },
  htmlStyle,
}: ProductDescriptionSectionProps) => {
  const { colors } = useTheme()
  const language = useLocale()
  const [description, title] = displayUtils.getDisplayValues({
    keys: ['description', 'title'],
    display,
    language,
  })
  const picture = display?.image?.url
  return (
    <>
      {picture ? <ImageContainer source={{ uri: picture }} /> : null}
      <DescriptionSection
        html={htmlStyle}
        icon={<CheckCircle color={colors.grey100} />}
        text={description}
        title={title}
      />
    </>
  )
}
