import { useNavigation } from '@react-navigation/native'
import type { ComponentType } from 'react'
import type { ScreenName } from '@/config/routes'
import { LoadState } from '../kit/LoadState/LoadState'
import { ScreenContainer } from '../ui'
import { useLaterScreens, type LaterScreens } from './laterChunk'
import { loadComponent, type ScreenRecord } from './screen'

type LaterKey = keyof LaterScreens

/**
 * Returns the records of screens whose routes are known from the start but whose code loads later.
 */
export const laterRecords = (routes: Record<LaterKey, ScreenName>) =>
  Object.fromEntries(
    Object.entries(routes).map(([key, name]) => [key, laterRecord(key as LaterKey, name)]),
  ) as Record<LaterKey, ScreenRecord>

const laterRecord = (key: LaterKey, name: ScreenName): ScreenRecord => {
  const LaterScreen = (inputs: object) => {
    const { hasFailed, retry, screens } = useLaterScreens()
    if (!screens) return <Waiting hasFailed={hasFailed} onRetry={retry} />
    const Screen = loadComponent(name, screens[key]) as ComponentType
    return <Screen {...inputs} />
  }
  return { name, component: LaterScreen }
}

const Waiting = (state: { hasFailed: boolean; onRetry: () => void }) =>
  useNavigation().canGoBack() ? (
    <LoadState {...state} withBack />
  ) : (
    <ScreenContainer>
      <LoadState {...state} />
    </ScreenContainer>
  )
