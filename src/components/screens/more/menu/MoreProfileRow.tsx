import { Pressable, View } from 'react-native'
import { useSelector } from 'react-redux'
import { useTranslation } from '@/i18n'
import { HeaderAvatarButton } from '@/shell/kit/ScreenHeader/HeaderAvatarButton'
import { BoldText, RegularText } from '@/shell/ui'
import { useOpenProfileEditor } from '@/shell/webPages'
import { getConnectedUser, getStoreClientId, type RootState } from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { ChevronIcon } from '../drawings/icons'

/** The avatar opens the profile, and the rest of the row opens its editor. */
export const MoreProfileRow = () => {
  const styles = useStyles()
  const { colors, fontColor } = useTheme()
  const t = useTranslation()
  const name = useSelector((state: RootState) => getConnectedUser(state).name)
  const openEditor = useOpenProfileEditor(useSelector(getStoreClientId))
  return (
    <View style={styles.row}>
      <View style={styles.avatar}>
        <HeaderAvatarButton size={60} />
      </View>
      <Pressable onPress={openEditor} role="button" style={styles.editor}>
        <View style={styles.texts}>
          <BoldText numberOfLines={1} size={18}>
            {name}
          </BoldText>
          <RegularText color={fontColor.secondary}>{t('more.settings.infos')}</RegularText>
        </View>
        <ChevronIcon color={colors.disabledTab} />
      </Pressable>
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  row: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderBottomColor: colors.grey40,
    borderBottomWidth: 1,
    flexDirection: 'row',
    paddingLeft: 16,
  },
  avatar: { height: 60, width: 60 },
  editor: { alignItems: 'center', flex: 1, flexDirection: 'row', minHeight: 92, padding: 16 },
  texts: { flex: 1, gap: 4 },
}))
