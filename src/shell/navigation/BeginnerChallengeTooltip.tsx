import {
  NavigationContainerRefContext,
  useNavigation,
  type NavigationProp,
} from '@react-navigation/native'
import {
  useCallback,
  useContext,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { dayjs } from '@/config/dates'
import { ScreenNames } from '@/config/routes'
import { useLastTurn } from '@/device/windows'
import {
  injectBeginnerChallengeTooltip,
  injectClient,
  injectLanguage,
  injectStore,
  injectUpdateUser,
  injectMember,
  injectUserApps,
  type InputsOf,
  type RootState,
} from '@/state'
import { getSnackBarConfig } from '@/state/snackbar/snackbar'
import { isTabBarInSight } from './navigationState'
import { TooltipPopover, type Anchor } from './TooltipPopover'
import {
  injectBeginnerChallenge,
  useBeginnerChallenge,
  type BeginnerChallengeInputs,
} from './useBeginnerChallenge'

type TooltipProps = BeginnerChallengeInputs &
  Pick<InputsOf<typeof injectBeginnerChallenge>, 'shouldDisplayBeginnerTooltip'> &
  Pick<InputsOf<typeof injectMember>, 'metadata'> &
  Pick<InputsOf<typeof injectUpdateUser>, 'updateUserMeta'> &
  InputsOf<typeof injectBeginnerChallengeTooltip> & {
    /** The icon of the challenges tab. */
    children: ReactNode
  }

const PAUSE = 200

/**
 * A tooltip that points new members to their first challenge. It is always mounted with the icon of
 * the challenges tab, so it also loads the beginner challenge, which the challenge lists need too.
 */
const Tooltip = ({
  children,
  metadata,
  setTooltipDisplay,
  shouldDisplayBeginnerTooltip,
  tooltipIsClosed,
  updateUserMeta,
  ...inputs
}: TooltipProps) => {
  useBeginnerChallenge(inputs)
  const navigation = useNavigation<NavigationProp<Record<string, undefined>>>()
  const icon = useRef<View>(null)
  const [anchor, setAnchor] = useState<Anchor>()
  const [isLoading, setIsLoading] = useState(false)
  const isInSight = useIsTabBarInSight()
  const isOffered = Boolean(shouldDisplayBeginnerTooltip) && !tooltipIsClosed && isInSight
  const isMessageShown = useSelector((state: RootState) => getSnackBarConfig(state).isVisible)
  // The tooltip waits for other modals and messages to close, since it would take their presses.
  const hasTurn = useLastTurn(isOffered && Boolean(anchor) && !isMessageShown)
  const { height: windowHeight, width: windowWidth } = useWindowDimensions()

  useEffect(() => {
    if (!isOffered) return
    const timer = setTimeout(() => {
      // On Android, `measureInWindow` would leave out the status bar, which the application extends
      // behind.
      icon.current?.measure((_x, _y, width, height, x, y) => setAnchor({ x, y, width, height }))
    }, PAUSE)
    return () => clearTimeout(timer)
  }, [isOffered, windowHeight, windowWidth])

  const close = () => {
    setAnchor(undefined)
    setTimeout(() => setTooltipDisplay(true), PAUSE)
  }
  const accept = async () => {
    setIsLoading(true)
    try {
      if (!metadata?.onboardedAtChallenge) {
        await updateUserMeta({ onboardedAtChallenge: dayjs().utc().format() })
      }
      close()
      navigation.navigate(ScreenNames.TAB_CHALLENGES)
    } catch {
      setIsLoading(false)
    }
  }
  return (
    <View ref={icon} collapsable={false}>
      {hasTurn && anchor && (
        <TooltipPopover anchor={anchor} isLoading={isLoading} onDismiss={close} onPress={accept} />
      )}
      {children}
    </View>
  )
}

/**
 * Whether the tab bar is visible. The icon stays mounted while another screen covers the tab bar.
 */
const useIsTabBarInSight = () => {
  const navigation = useContext(NavigationContainerRefContext)
  return useSyncExternalStore(
    useCallback(notify => navigation?.addListener('state', notify) ?? (() => {}), [navigation]),
    () => isTabBarInSight(navigation?.getRootState()),
  )
}

export const BeginnerChallengeTooltip = injectBeginnerChallenge(
  injectStore(
    injectMember(
      injectUpdateUser(
        injectUserApps(injectClient(injectLanguage(injectBeginnerChallengeTooltip(Tooltip)))),
      ),
    ),
  ),
)
