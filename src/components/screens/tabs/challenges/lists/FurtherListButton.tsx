import { StyleSheet, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { useOpenScreen } from '@/shell/navigation'
import { useTheme } from '@/theme'

const lists = {
  finished: {
    route: ScreenNames.CHALLENGES_LIST_FINISHED,
    pageViewType: 'Challenges finished list',
  },
  registered: {
    route: ScreenNames.CHALLENGES_LIST_REGISTERED_ACTIVE,
    pageViewType: 'Challenges registered current list',
  },
  registeredFinished: {
    route: ScreenNames.CHALLENGES_LIST_REGISTERED_FINISHED,
    pageViewType: 'Challenges registered finish list',
  },
}

export const FurtherListButton = ({ list }: { list: keyof typeof lists }) => {
  const { colors } = useTheme()
  const t = useTranslation()
  const open = useOpenScreen()
  const { route, pageViewType } = lists[list]
  return (
    <View style={styles.room}>
      <VekButton
        backgroundColor={colors.grey20}
        onPress={() => open(route, { pageViewType })}
        title={t(`ds-challenges.list.button.${list}`)}
        titleStyle={{ color: colors.grey80 }}
        type="round"
      />
    </View>
  )
}

const styles = StyleSheet.create({ room: { marginHorizontal: 20, marginTop: 16 } })
