import { Image, StyleSheet, View } from 'react-native'
import { DescriptionSection } from '@/components/screens/tabs/challenges'
import { charUtils, displayUtils } from '@/engine/utils'
import type { Product } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { RegularText } from '@/shell/ui'
import { useLocale } from '@/state'

export const ProductDetails = ({
  product: { currency, display, price },
}: {
  product: Partial<Product>
}) => {
  const t = useTranslation()
  const language = useLocale()
  const [description] = displayUtils.getDisplayValues({ keys: ['description'], display, language })
  const picture = display?.image?.url
  return (
    <View style={styles.details}>
      {picture ? (
        <Image resizeMode="cover" source={{ uri: picture }} style={styles.picture} />
      ) : null}
      <DescriptionSection
        html={style}
        marginBottom={10}
        text={description}
        title={t('ds-payment.products.includes')}
      />
      <RegularText size={20} style={styles.price}>
        {t('ds-payment.order.price') + charUtils.formatPriceCurrency(price, currency, language)}
      </RegularText>
    </View>
  )
}

const style = `<style>
  body, p { font-size: 14px; line-height: 24px; margin-left: 0; padding: 0; text-align: left; }
  body { color: #1e1e1c; }
  img { max-width: 100%; }
</style>`

const styles = StyleSheet.create({
  details: { marginTop: 24 },
  picture: { borderRadius: 10, height: 114, marginBottom: 30, width: '70%' },
  price: { marginBottom: 24 },
})
