import { Pressable } from 'react-native'
import { Add } from '@/icons'
import { compose, injectCanCreateActivity, withI18n, type InputsOf } from '@/state'
import { getThemeToken, withTheme } from '@/theme'
import { withDashboardContext } from '../contextWrappers'

const wrap = compose(withDashboardContext, injectCanCreateActivity, withI18n, withTheme)

const Button = ({
  canCreateActivity,
  hasCreateActivityFeature,
  t,
  theme,
}: InputsOf<typeof wrap>) =>
  hasCreateActivityFeature ? (
    <Pressable
      aria-label={t('dashboard.addActivity')}
      hitSlop={10}
      onPress={() => canCreateActivity()}
      role="button"
    >
      <Add
        circleColor={getThemeToken(theme, 'createActivityButton.color', theme.colors.primary)}
        height={32}
        width={32}
      />
    </Pressable>
  ) : null

/** Opens the form that adds an activity by hand. */
export const CreateActivityButton = wrap(Button)
