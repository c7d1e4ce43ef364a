import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BoldText } from '@/shell/ui'
import { readableOn, useTheme } from '@/theme'

interface TabIconBadgeProps {
  badgeCount?: number
  children: ReactNode
}

/** The box of every tab's icon, with a number in its corner when there is something new. */
export const TabIconBadge = ({ badgeCount = 0, children }: TabIconBadgeProps) => {
  const { carnation } = useTheme().colors
  return (
    <View style={styles.box}>
      {children}
      {badgeCount > 0 && (
        <View style={[styles.badge, { backgroundColor: carnation }]}>
          <BoldText
            allowFontScaling={false}
            size={10}
            color={readableOn(carnation)}
            style={styles.count}
          >
            {badgeCount}
          </BoldText>
        </View>
      )}
    </View>
  )
}

const centered = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  box: { ...centered, width: 24, height: 24 },
  badge: {
    ...centered,
    position: 'absolute',
    right: -6,
    top: -3,
    // A disc for one digit. White digits beside it could not be read.
    minWidth: 12,
    paddingHorizontal: 2,
    height: 12,
    borderRadius: 6,
  },
  count: { textAlign: 'center' },
})
