import { View, type DimensionValue } from 'react-native'
import { ListEmptyComponent } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { getThemeToken, makeStyles, toPoints } from '@/theme'

export const RewardsListEmpty = ({ listLoading }: { listLoading: boolean }) => {
  const styles = useStyles()
  if (!listLoading) return <NoRewards />
  return (
    <View style={styles.grid} testID="rewards-placeholders">
      {four.map(key => (
        <RewardCardPlaceholder key={key} />
      ))}
    </View>
  )
}

export const UserRewardsEmpty = ({ listLoading }: { listLoading: boolean }) => {
  if (!listLoading) return <NoRewards />
  return (
    <View testID="rewards-placeholders">
      {four.map(key => (
        <MyRewardCardPlaceholder key={key} />
      ))}
    </View>
  )
}

const four = [1, 2, 3, 4]

const NoRewards = () => {
  const styles = useStyles()
  const t = useTranslation()
  return (
    <View style={styles.centred}>
      <ListEmptyComponent component="Reward" title={t('rewards.empty.title')} />
    </View>
  )
}

const RewardCardPlaceholder = () => {
  const styles = useStyles()
  return (
    <View style={styles.tile}>
      <View style={styles.cover} />
      <View style={styles.tileLogo} />
      <View style={styles.tileTitle} />
      <View style={styles.tileTitle} />
      <View style={styles.price} />
    </View>
  )
}

const MyRewardCardPlaceholder = () => {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View style={styles.rowLogo} />
      <View style={styles.rowTexts}>
        <View style={styles.rowTitle} />
        <View style={styles.code} />
      </View>
    </View>
  )
}

const points = (size: string) => toPoints(size)[0]

const useStyles = makeStyles(theme => {
  const titleWidth = (usual: string) => {
    const width = String(getThemeToken(theme, 'rewards.placeholder.title.width', usual))
    return (width.endsWith('%') ? width : toPoints(width)[0]) as DimensionValue
  }
  const grey = (width: DimensionValue, height: number, borderRadius = height / 2) => ({
    backgroundColor: getThemeToken(theme, 'colors.grey20', '#F3F5F6'),
    borderRadius,
    height,
    width,
  })
  const tileLogo = points(getThemeToken(theme, 'rewards.placeholder.logo.size', '72px'))
  const rowLogo = points(getThemeToken(theme, 'userrewards.placeholder.logo.size', '40px'))
  return {
    centred: { flexGrow: 1, justifyContent: 'center', padding: 20 },
    grid: { flexDirection: 'row', flexWrap: 'wrap' },
    tile: {
      alignItems: 'center',
      gap: 8,
      height: points(getThemeToken(theme, 'rewards.placeholder.container.height', '300px')),
      padding: 6,
      width: '50%',
    },
    cover: grey(
      '100%',
      points(getThemeToken(theme, 'rewards.placeholder.cover.height', '160px')),
      10,
    ),
    tileLogo: {
      ...grey(tileLogo, tileLogo),
      borderColor: theme.colors.white,
      borderWidth: 4,
      marginTop: -tileLogo / 2 - 8,
    },
    tileTitle: grey(
      titleWidth('80%'),
      points(getThemeToken(theme, 'rewards.placeholder.title.height', '20px')),
    ),
    price: grey(60, 20),
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: 12,
      height: points(getThemeToken(theme, 'userrewards.placeholder.container.height', '100px')),
      paddingHorizontal: 12,
    },
    rowLogo: grey(rowLogo, rowLogo),
    rowTexts: { flex: 1, gap: 10 },
    rowTitle: grey(titleWidth('50%'), 20),
    code: grey('100%', 40),
  }
})
