import { useSyncExternalStore } from 'react'
import { dayjs } from '@/config/dates'
import { onReturnToFront } from '@/device/appState'

/** Today's date as "YYYY-MM-DD". Renders the component again at midnight. */
export const useToday = () => useSyncExternalStore(subscribe, () => dayjs().format('YYYY-MM-DD'))

const subscribe = (redraw: () => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const look = () => {
    redraw()
    clearTimeout(timer)
    timer = setTimeout(look, dayjs().endOf('day').diff(dayjs()) + 1)
  }
  look()
  // Timers pause while the phone sleeps, so the date is checked when the application returns.
  const stopListening = onReturnToFront(look)
  return () => {
    clearTimeout(timer)
    stopListening()
  }
}
