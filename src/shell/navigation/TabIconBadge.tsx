import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BoldText } from '@/shell/ui'
import { readableOn, useTheme } from '@/theme'

interface TabIconBadgeProps {
  badgeCount?: number
  children: ReactNode
}

/** The container of every tab's icon, with a badge in its corner if `badgeCount` is above 0. */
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
    // The badge is a circle for one digit and grows with more, since white digits outside it would
    // be unreadable.
    minWidth: 12,
    paddingHorizontal: 2,
    height: 12,
    borderRadius: 6,
  },
  count: { textAlign: 'center' },
})
