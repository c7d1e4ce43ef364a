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
 * Points new members to their first challenge. It stays mounted with the icon of the challenges tab,
 * so it is also what asks the store about the beginner challenge and has it loaded for the lists.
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
  // It would take the presses meant for a pop-up or for the button of a short message.
  const hasTurn = useLastTurn(isOffered && Boolean(anchor) && !isMessageShown)
  const { height: windowHeight, width: windowWidth } = useWindowDimensions()

  useEffect(() => {
    if (!isOffered) return
    const timer = setTimeout(() => {
      // Android's own measure "in the window" leaves out the status bar, behind which we draw.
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

/** The icon stays mounted while the member is on a screen that covers the tab bar. */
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
