import { StyleSheet, View } from 'react-native'
import { LetterAvatar } from '@/design-system/vek-ui'
import { RegularBoldTitle } from '@/shell/ui'
import { useTeamColor } from '../useTeamColor'

interface TeamFeedGroupHeaderProps {
  groupName: string
  groupLogo?: string
}

export const TeamFeedGroupHeader = ({ groupLogo, groupName }: TeamFeedGroupHeaderProps) => (
  <View style={styles.header}>
    <LetterAvatar overlayColor={useTeamColor()} size={64} source={groupLogo} title={groupName} />
    <RegularBoldTitle role="heading" size={18}>
      {groupName}
    </RegularBoldTitle>
  </View>
)

const styles = StyleSheet.create({ header: { alignItems: 'center', gap: 10 } })
