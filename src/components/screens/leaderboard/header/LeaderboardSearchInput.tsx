import { Pressable, View } from 'react-native'
import { getValueFromDeviceType } from '@/config/platform'
import { SearchIcon } from '@/design-system/vek-icons'
import { useTranslation } from '@/i18n'
import { Close } from '@/icons'
import { noFocusRing } from '@/shell/ui'
import { makeStyles, TextInput, useTheme } from '@/theme'
import { useFilterColors } from '../useFilterColors'

interface LeaderboardSearchInputProps {
  placeholderText: string
  searchValue?: string
  setSearchValue: (text: string | undefined) => void
  isSearchOpen: boolean
  setIsSearchOpen: (isOpen: boolean) => void
  /** The colour of the search icon. */
  color?: string
}

/** A button that opens into a field. Opening and closing both clear the text. */
export const LeaderboardSearchInput = ({
  color = 'white',
  isSearchOpen,
  placeholderText,
  searchValue,
  setIsSearchOpen,
  setSearchValue,
}: LeaderboardSearchInputProps) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const { ground } = useFilterColors()
  const t = useTranslation()
  const toggle = () => {
    setSearchValue(undefined)
    setIsSearchOpen(!isSearchOpen)
  }

  if (!isSearchOpen) {
    return (
      <Pressable
        aria-label={placeholderText}
        hitSlop={6}
        onPress={toggle}
        role="button"
        style={[styles.opener, { backgroundColor: ground }]}
      >
        <SearchIcon color={color} height={14} width={14} />
      </Pressable>
    )
  }
  return (
    <View style={styles.field}>
      <TextInput
        aria-label={placeholderText}
        autoCorrect={false}
        autoFocus
        enterKeyHint="search"
        onChangeText={setSearchValue}
        placeholder={placeholderText}
        placeholderTextColor={colors.grey60}
        style={styles.input}
        value={searchValue ?? ''}
      />
      <Pressable
        aria-label={t('global.button.close')}
        hitSlop={6}
        onPress={toggle}
        role="button"
        style={styles.closer}
      >
        <View style={styles.closerDisc}>
          <Close color={colors.grey60} height={8} width={8} />
        </View>
      </Pressable>
    </View>
  )
}

const useStyles = makeStyles(({ colors, font }) => {
  const centred = { alignItems: 'center', justifyContent: 'center' } as const
  return {
    opener: { ...centred, borderRadius: 16, height: 32, width: 32 },
    field: {
      backgroundColor: colors.grey20,
      borderRadius: 18,
      flex: 1,
      flexDirection: 'row',
      height: 36,
    },
    input: {
      ...noFocusRing,
      color: colors.black,
      flex: 1,
      fontFamily: font.fontFamily,
      fontSize: 14,
      minWidth: 0,
      paddingBottom: 0,
      paddingLeft: 16,
      paddingTop: getValueFromDeviceType(4, 0),
    },
    closer: { ...centred, width: 36 },
    closerDisc: {
      ...centred,
      backgroundColor: colors.white,
      borderRadius: 8,
      height: 16,
      width: 16,
    },
  }
})
