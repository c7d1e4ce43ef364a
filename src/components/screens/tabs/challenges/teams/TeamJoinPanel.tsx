import type { ReactNode } from 'react'
import { Image, Pressable, View, type ImageSourcePropType } from 'react-native'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles } from '@/theme'
import { getFontSize } from './team'

interface TeamJoinPanelProps {
  badge?: ImageSourcePropType
  challengeName?: string
  badgeSize?: number
  joinText: ReactNode
  joinLinkText: string
  joinAction: () => void
  button: ReactNode
}

export const TeamJoinPanel = ({
  badge,
  badgeSize = 115,
  button,
  challengeName,
  joinAction,
  joinLinkText,
  joinText,
}: TeamJoinPanelProps) => {
  const styles = useStyles()
  return (
    <View style={styles.panel}>
      {badge ? (
        <Image
          alt={challengeName}
          source={badge}
          style={[styles.badge, { height: badgeSize, width: badgeSize }]}
        />
      ) : null}
      <RegularText style={styles.text}>{joinText}</RegularText>
      <Pressable onPress={joinAction} role="button" style={styles.link}>
        <BoldText style={styles.linkText}>{joinLinkText}</BoldText>
      </Pressable>
      {button}
    </View>
  )
}

const useStyles = makeStyles(theme => ({
  panel: { alignItems: 'center', paddingHorizontal: 24, paddingVertical: 20 },
  badge: { marginBottom: 16 },
  text: {
    color: theme.colors.black100,
    fontSize: getFontSize(theme, 'teamJoin.text', 14),
    fontWeight: '300',
    lineHeight: 30,
    marginBottom: 16,
    textAlign: 'center',
  },
  link: { paddingVertical: 16 },
  linkText: {
    color: theme.colors.grey80,
    fontSize: getFontSize(theme, 'teamJoin.link', 16),
    textAlign: 'center',
  },
}))
