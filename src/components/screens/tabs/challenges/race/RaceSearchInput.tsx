import { useWindowDimensions, View } from 'react-native'
import { SearchIcon } from '@/design-system/vek-icons'
import { useTranslation } from '@/i18n'
import { noFocusRing } from '@/shell/ui'
import { makeStyles, TextInput, useTheme } from '@/theme'

interface RaceSearchInputProps {
  searchValue?: string
  handleSearch: (text: string) => void
}

/** The search field in the header. It also covers the header's right slot, which is empty here. */
export const RaceSearchInput = ({ handleSearch, searchValue = '' }: RaceSearchInputProps) => {
  const styles = useStyles()
  const { grey60 } = useTheme().colors
  const label = useTranslation()('ds-challenges.race.search')
  return (
    <View style={[styles.field, { width: useWindowDimensions().width - 88 }]}>
      <TextInput
        aria-label={label}
        autoCorrect={false}
        enterKeyHint="search"
        maxFontSizeMultiplier={1.4}
        onChangeText={handleSearch}
        placeholder={label}
        placeholderTextColor={grey60}
        style={styles.input}
        value={searchValue}
      />
      <SearchIcon color={grey60} height={14} width={14} />
    </View>
  )
}

const useStyles = makeStyles(({ colors, fontBold }) => ({
  field: {
    alignItems: 'center',
    backgroundColor: colors.grey20,
    borderRadius: 18,
    flexDirection: 'row',
    height: 36,
    marginLeft: 16,
    marginRight: -32,
    paddingHorizontal: 14,
    pointerEvents: 'auto',
    zIndex: 1,
  },
  input: {
    ...noFocusRing,
    color: colors.black,
    flex: 1,
    fontFamily: fontBold.fontFamily,
    fontSize: 14,
    height: '100%',
    minWidth: 0,
    padding: 0,
  },
}))
