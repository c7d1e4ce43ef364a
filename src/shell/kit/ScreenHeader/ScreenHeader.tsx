import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native'
import { memo, type ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CircleButton } from '@/design-system/vek-ui'
import { toImageSource, withAppContext, type Picture } from '@/shell/contexts'
import { getFirstScreenOfAStack, onGoBack, useIsKept } from '@/shell/navigation'
import { getThemeToken, Text, toPoints, useTheme, useThemeContext } from '@/theme'
import { HeaderAvatarButton } from './HeaderAvatarButton'

interface ScreenHeaderProps {
  title?: string
  /** Replaces the title. */
  customTitle?: ReactNode
  withBack?: boolean
  /** Called in place of `useGoBack`. */
  backAction?: () => void
  buttonColor?: string
  arrowColor?: string
  /** The opacity of the circle behind the back arrow. */
  fillOpacity?: number
  /** Shown unless there is a back button. */
  leftComponent?: ReactNode
  withProfile?: boolean
  /** Shown unless there is the member's avatar. */
  rightComponent?: ReactNode
  backgroundColor?: string
  /**
   * The edition's logo. It replaces any title if the route's params set
   * `topBarOptions.withTitleImage`.
   */
  titleImage?: Picture
  darkTitleImage?: Picture
}

const Header = ({
  title,
  customTitle,
  withBack,
  backAction,
  buttonColor,
  arrowColor,
  fillOpacity = 1,
  leftComponent,
  withProfile,
  rightComponent,
  backgroundColor,
  titleImage,
  darkTitleImage,
}: ScreenHeaderProps) => {
  const theme = useTheme()
  const { colors, fontBold, fontColor } = theme
  const { isDark } = useThemeContext()
  const { top } = useSafeAreaInsets()
  const route = useRoute()
  const goBack = useGoBack()
  const isKept = useIsKept()

  const { topBarOptions } = (route.params ?? {}) as { topBarOptions?: { withTitleImage?: boolean } }
  const image = (isDark && darkTitleImage) || titleImage

  const centre =
    topBarOptions?.withTitleImage && image ? (
      <Image
        // Without `accessible`, VoiceOver skips this image.
        accessible
        aria-label={title}
        resizeMode="contain"
        source={toImageSource(image)}
        style={{
          height: toPoints(getThemeToken<number | string>(theme, 'titleStyleImage.height', 45))[0],
          width: toPoints(getThemeToken<number | string>(theme, 'titleStyleImage.width', 57))[0],
        }}
      />
    ) : (
      customTitle || (
        <Text
          numberOfLines={1}
          role="heading"
          style={[
            styles.title,
            {
              color: fontColor.primary,
              fontFamily: fontBold.fontFamily,
              fontWeight: fontBold.fontWeight,
            },
          ]}
        >
          {title}
        </Text>
      )
    )
  return (
    <View
      style={[
        styles.row,
        backgroundColor === 'transparent' && styles.letsThrough,
        {
          backgroundColor: backgroundColor || colors.white,
          height: HEIGHT + top,
          paddingTop: top,
        },
      ]}
    >
      <View style={[styles.slot, styles.centred]}>
        {withBack ? (
          <CircleButton
            backgroundColor={buttonColor || colors.primary}
            color={arrowColor}
            disabled={isKept}
            fillOpacity={fillOpacity}
            onPress={backAction ?? goBack}
            style={styles.slot}
            type="back"
          />
        ) : (
          leftComponent
        )}
      </View>
      {centre}
      <View style={[styles.slot, styles.centred]}>
        {withProfile ? <HeaderAvatarButton /> : rightComponent}
      </View>
    </View>
  )
}

/** The bar at the top of a screen. */
export const ScreenHeader = withAppContext(memo(Header))

/** Returns the usual handler of back buttons. */
export const useGoBack = () => {
  const route = useRoute()
  const navigation = useNavigation<Parameters<typeof onGoBack>[1]>()
  // The lowest screen of a stack goes back to the stack's first screen, since a link may have
  // opened it there.
  const firstScreen = useNavigationState(state =>
    state.index === 0 ? getFirstScreenOfAStack(state) : undefined,
  )
  return () => onGoBack(route, navigation, firstScreen)
}

const HEIGHT = 60

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    width: '100%',
  },
  letsThrough: { pointerEvents: 'box-none' },
  slot: { height: 32, width: 32 },
  centred: { justifyContent: 'center' },
  title: { flexShrink: 1, fontSize: 20, lineHeight: 41, marginHorizontal: 8 },
})
