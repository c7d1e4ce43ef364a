import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { mixpanelEvents, mixpanelParams, MixpanelService, mixpanelValues } from '@/tracking'
import { useOneAtATime } from '@/utils/hooks'

interface ConnectionStep {
  provider: string
  /**
   * Calls `onAnswer` with the outcome of the phone's requests, and resolves to whether the member
   * may go on.
   */
  connect: (onAnswer: (isGranted: boolean) => void) => Promise<boolean>
  goOn: () => void
}

const { FAIL, SKIP, SUCCESS } = mixpanelValues

/** The two buttons of a step that connects a health store. Pressing both still goes on only once. */
export const useConnectionStep = ({ connect, goOn, provider }: ConnectionStep) => {
  const { isBusy: loading, run } = useOneAtATime()
  const hasLeft = useRef(false)
  // Reset on focus, since the member may come back from the next step.
  useFocusEffect(
    useCallback(() => {
      hasLeft.current = false
      return () => void (hasLeft.current = true)
    }, []),
  )
  useEffect(() => track(mixpanelEvents.STEP_TRACKER_CONNECTION_SHOWN, provider), [provider])

  const finish = (action: string) => {
    if (!hasLeft.current) track(mixpanelEvents.STEP_TRACKER_CONNECTION_FINISHED, provider, action)
  }
  const leave = () => {
    if (hasLeft.current) return
    hasLeft.current = true
    goOn()
  }
  const onConnect = async () => {
    if (hasLeft.current) return
    await run(async () => {
      track(mixpanelEvents.STEP_TRACKER_CONNECTION_STARTED, provider)
      const mayGoOn = await connect(isGranted => finish(isGranted ? SUCCESS : FAIL))
      if (mayGoOn) leave()
    })
  }
  const onSkip = () => {
    finish(SKIP)
    leave()
  }
  return { loading, onConnect, onSkip }
}

const track = (event: string, provider: string, action?: string) => {
  MixpanelService.track(event, {
    [mixpanelParams.PROVIDER]: provider,
    ...(action && { [mixpanelParams.ACTION]: action }),
  })
}
