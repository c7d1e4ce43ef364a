import { useEffect, useMemo, useRef } from 'react'
import { useWindowDimensions, type ViewStyle } from 'react-native'
import { useTheme } from '@/theme'
import { useLatest } from '@/utils/hooks'

export { useTheme }

/** Calls the latest callback at each interval while the component is mounted. `null` stops it. */
export const useInterval = (callback: () => void, milliseconds: number | null) => {
  const latest = useLatest(callback)
  useEffect(() => {
    if (milliseconds === null) return
    const timer = setInterval(() => latest.current(), milliseconds)
    return () => clearInterval(timer)
  }, [latest, milliseconds])
}

export const useIsLargeDevice = (breakpoint?: number) => {
  const { breakpoint: own } = useTheme() as { breakpoint?: number }
  return useWindowDimensions().width >= (breakpoint ?? own ?? 1024)
}

export const useMobile = (breakpoint?: number) => !useIsLargeDevice(breakpoint)

/** Returns the value of the previous render. */
export const usePrevious = <Value>(value: Value): Value | undefined => {
  const previous = useRef<Value>(undefined)
  useEffect(() => {
    previous.current = value
  })
  return previous.current
}

interface OnBoardingTheme {
  onBoarding: {
    content: Pick<ViewStyle, 'backgroundColor' | 'boxShadow' | 'maxWidth'>
    overlay: Pick<ViewStyle, 'backgroundColor'>
  }
}

/**
 * Returns the styles of an onboarding modal: its content, and the overlay that covers the window.
 */
export const useOnBoardingModalStyle = (theme: OnBoardingTheme) =>
  useMemo(() => {
    const { content, overlay } = theme.onBoarding
    const edges = { top: 0, right: 0, bottom: 0, left: 0 }
    return {
      content: {
        ...edges,
        backgroundColor: content.backgroundColor,
        borderWidth: 0,
        borderRadius: 10,
        boxShadow: content.boxShadow,
        maxWidth: content.maxWidth,
        width: '100%',
        position: 'relative',
        overflow: 'hidden',
        paddingTop: 80,
        paddingHorizontal: 10,
        paddingBottom: 60,
        zIndex: 399,
      },
      overlay: {
        ...edges,
        backgroundColor: overlay.backgroundColor,
        // Only browsers support "fixed" and "auto", so React Native's types lack them.
        position: 'fixed' as 'absolute',
        overflow: 'auto' as 'scroll',
        alignItems: 'center',
        justifyContent: 'center',
        zIndex: 398,
      },
    } satisfies Record<string, ViewStyle>
  }, [theme])
