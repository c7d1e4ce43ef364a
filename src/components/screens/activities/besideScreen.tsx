import type { ComponentType, FunctionComponent } from 'react'

/** A wrapper that mounts a worker beside its screen: what the worker reads redraws no screen. */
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
