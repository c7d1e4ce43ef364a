import { View } from 'react-native'
import { charUtils, displayUtils } from '@/engine/utils'
import type { Product } from '@/engine/utils/records'
import { BoldText, RegularText } from '@/shell/ui'
import { useLocale } from '@/state'
import { makeStyles } from '@/theme'

interface ProductOfferCardProps {
  product: Product
  isActive: boolean
}

export const ProductOfferCard = ({
  isActive,
  product: { currency, display, price },
}: ProductOfferCardProps) => {
  const styles = useStyles()
  const language = useLocale()
  const [shortDescription, title] = displayUtils.getDisplayValues({
    keys: ['shortDescription', 'title'],
    display,
    language,
  })
  return (
    <View style={[styles.card, isActive && styles.activeCard]}>
      <View style={[styles.dot, isActive && styles.activeDot]} />
      <View style={styles.texts}>
        <BoldText>{title}</BoldText>
        <RegularText size={10} style={styles.description}>
          {shortDescription || ' '}
        </RegularText>
        <RegularText>{charUtils.formatPriceCurrency(price, currency, language)}</RegularText>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.grey20,
    borderRadius: 16,
    borderWidth: 2,
    flexDirection: 'row',
    marginBottom: 16,
    padding: 16,
  },
  activeCard: { backgroundColor: colors.grey20 },
  dot: {
    backgroundColor: colors.grey20,
    borderColor: colors.grey40,
    borderRadius: 6,
    borderWidth: 2,
    height: 12,
    width: 12,
  },
  activeDot: { backgroundColor: colors.primary },
  texts: { flex: 1, marginLeft: 16 },
  description: { color: colors.grey80, marginVertical: 5 },
}))
