import { memo } from 'react'
import { View } from 'react-native'
import { isAndroid } from '@/config/platform'
import { withStyles, type Theme } from '@/theme'
import { AnimatedGradient } from '../AnimatedGradient/AnimatedGradient'

interface PlaceholderCardProps {
  isExplorer?: boolean
  cardWidth?: number
  styles: ReturnType<typeof getStyles>
}

const Card = ({ isExplorer, cardWidth, styles }: PlaceholderCardProps) => (
  <View
    style={[
      styles.card,
      isExplorer && { width: '100%', marginHorizontal: 5 },
      Boolean(cardWidth) && { width: cardWidth! - 10 },
    ]}
  >
    <View style={styles.content}>
      <View style={styles.cover}>
        <AnimatedGradient />
      </View>
      <View style={styles.texts}>
        <View style={styles.bar}>
          <AnimatedGradient />
        </View>
        <View style={[styles.bar, { width: '60%' }]}>
          <AnimatedGradient />
        </View>
      </View>
    </View>
  </View>
)

const getStyles = ({ colors }: Theme) =>
  ({
    card: {
      marginTop: 15,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: colors.grey40,
      backgroundColor: colors.white,
      ...(isAndroid
        ? ({ elevation: 7, marginHorizontal: 7, overflow: 'hidden' } as const)
        : { boxShadow: `0 2px 8px ${colors.shadowColor}` }),
    },
    content: { height: 365, borderRadius: 10, overflow: 'hidden' },
    cover: { height: 270, width: '100%', backgroundColor: colors.grey40 },
    texts: { flex: 1, paddingHorizontal: 30, paddingTop: 17, paddingBottom: 8 },
    bar: {
      width: '100%',
      height: 25,
      marginBottom: 9,
      borderRadius: 10,
      overflow: 'hidden',
      backgroundColor: colors.grey40,
    },
  }) as const

/** Placeholder for an article card. */
export const PlaceholderCard = withStyles(getStyles)(memo(Card))
