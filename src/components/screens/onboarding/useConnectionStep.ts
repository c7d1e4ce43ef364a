import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { mixpanelEvents, mixpanelParams, MixpanelService, mixpanelValues } from '@/tracking'

interface ConnectionStep {
  provider: string
  /** Tells how the phone's questions ended, and gives whether the member may go on. */
  connect: (onAnswer: (isGranted: boolean) => void) => Promise<boolean>
  goOn: () => void
}

const { FAIL, SKIP, SUCCESS } = mixpanelValues

/** The two buttons of a step that connects a health store. However they are pressed, it goes on once. */
export const useConnectionStep = ({ connect, goOn, provider }: ConnectionStep) => {
  const [loading, setLoading] = useState(false)
  const isConnecting = useRef(false)
  const hasLeft = useRef(false)
  // The member may come back from the next step.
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
    if (isConnecting.current || hasLeft.current) return
    isConnecting.current = true
    setLoading(true)
    track(mixpanelEvents.STEP_TRACKER_CONNECTION_STARTED, provider)
    const mayGoOn = await connect(isGranted => finish(isGranted ? SUCCESS : FAIL))
    isConnecting.current = false
    setLoading(false)
    if (mayGoOn) leave()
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
