import { Pressable, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { Avatar } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { useOpenScreen } from '@/shell/navigation'
import { RegularText } from '@/shell/ui'
import { getConnectedUser } from '@/state'
import { getThemeToken, makeStyles, textOn, useTheme } from '@/theme'
import { getUserInitials } from '@/utils/members'
import { PaperPlaneIcon } from '../posts/drawings'

/** A button that looks like a text field and opens the editor. */
export const TeamPostBox = () => {
  const styles = useStyles()
  const theme = useTheme()
  const t = useTranslation()
  const open = useOpenScreen()
  const { name, picture } = useSelector(getConnectedUser)
  const colorOr = (usual: string) => getThemeToken(theme, 'teamHub.sendMessageBox.color', usual)
  const label = t('team.tab.feed.postMessage')
  return (
    <Pressable
      aria-label={label}
      onPress={() => open(ScreenNames.MESSAGE_EDITOR)}
      role="button"
      style={styles.row}
    >
      <Avatar
        overlayColor={colorOr(theme.colors.primary)}
        size={40}
        source={picture}
        title={getUserInitials(name)}
      />
      <View style={styles.field}>
        <RegularText
          color={textOn(theme.colors.white, colorOr(theme.colors.grey80))}
          numberOfLines={1}
        >
          {label}
        </RegularText>
      </View>
      <PaperPlaneIcon color={colorOr(theme.colors.primary)} />
    </Pressable>
  )
}

const useStyles = makeStyles(theme => {
  const { grey20, grey40, white } = theme.colors
  const groundOr = (usual: string) =>
    getThemeToken(theme, 'teamHub.sendMessageBox.secondaryColor', usual)
  return {
    row: {
      alignItems: 'center',
      backgroundColor: groundOr(grey20),
      borderRadius: 10,
      flexDirection: 'row',
      gap: 10,
      padding: 12,
    },
    field: {
      backgroundColor: groundOr(white),
      borderColor: groundOr(grey40),
      borderRadius: 20,
      borderWidth: 1,
      flex: 1,
      justifyContent: 'center',
      minHeight: 40,
      paddingHorizontal: 14,
    },
  }
})
