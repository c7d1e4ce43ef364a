import type { ComponentType, FunctionComponent } from 'react'

/**
 * Mounts `Worker` beside the screen, so that the state that it reads does not render the screen
 * again.
 */
export const besideScreen =
  (Worker: ComponentType) =>
  <Props extends object>(Screen: ComponentType<Props>): FunctionComponent<Props> =>
    function WithWorker(props) {
      return (
        <>
          <Screen {...props} />
          <Worker />
        </>
      )
    }
