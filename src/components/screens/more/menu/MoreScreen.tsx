import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen } from '@/shell/navigation'
import { BoldText, ScreenContainer, ScreenScrollViewContainer } from '@/shell/ui'
import {
  compose,
  getHasLiteFeatures,
  injectClient,
  injectMember,
  withI18n,
  type InputsOf,
} from '@/state'
import { makeStyles } from '@/theme'
import { isLiteFeatureHidden } from '@/utils/liteFeatures'
import { MoreProfileRow } from './MoreProfileRow'
import { MoreSectionEntries } from './MoreSectionEntries'

const wrap = compose(injectMember, injectClient, withI18n)

/** The More tab: the member's row, then the sections that the client has configured. */
const Screen = ({ moreFeatures, t, user }: InputsOf<typeof wrap>) => {
  const styles = useStyles()
  const isLite = useSelector(getHasLiteFeatures)
  return (
    <ScreenContainer>
      <ScreenHeader title={t('more.title')} withProfile />
      <ScreenScrollViewContainer contentContainerStyle={styles.content} style={styles.ground}>
        {user._id ? <MoreProfileRow /> : null}
        {moreFeatures.map(({ features, title }, place) =>
          features?.some(({ params }) => !(isLite && isLiteFeatureHidden(params?.title))) ? (
            <View key={place}>
              <BoldText role="heading" size={16} style={styles.heading}>
                {t(title)}
              </BoldText>
              <MoreSectionEntries features={features} user={user} />
            </View>
          ) : null,
        )}
      </ScreenScrollViewContainer>
    </ScreenContainer>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  ground: { backgroundColor: colors.grey20 },
  content: { paddingBottom: 32 },
  heading: { marginBottom: 10, marginHorizontal: 16, marginTop: 24 },
}))

export const MoreScreen = defineScreen(ScreenNames.MORE_MENU, wrap(Screen))
