import {
  memo,
  useMemo,
  type ComponentProps,
  type ComponentType,
  type FunctionComponent,
} from 'react'
import { shallowEqual, useSelector } from 'react-redux'
import { bindActionCreators, type Action, type ActionCreatorsMapObject, type Dispatch } from 'redux'
import type { RootState } from '../getQelStore'
import { useQelDispatch } from '../storeHooks'

/**
 * Creates a wrapper that connects screens to the store:
 *
 *     export const injectCart = createInjector({
 *       state: (state: RootState) => ({ cart: getCart(state) }),
 *       actions: { emptyCart },
 *     })
 *
 * The screen receives the props from its parent, those from `state`, and the actions, which return
 * the results of their dispatch. Of props with the same name, the later ones win. The screen renders
 * again only when one of them changes.
 */
export const createInjector = <
  State extends object = object,
  Actions extends object = object,
  Own extends object = object,
>({
  state: readState,
  actions = {} as Actions,
  useEffects,
  useInputs,
}: {
  /** Selects props from the store. Also receives the props from the screen's parent. */
  state?: (state: RootState, own: OwnInputs) => State
  actions?: Actions
  /** Runs at each render, as a place for hooks such as `useEffect`. */
  useEffects?: (inputs: State & BoundActions<Actions>) => void
  /** Like `useEffects`, but returns further props for the screen, such as the status of a load. */
  useInputs?: (inputs: State & BoundActions<Actions>) => Own
}): Injector<State & BoundActions<Actions> & Own> => {
  const useStateInputs = readState
    ? (own: OwnInputs) => useSelector((state: RootState) => readState(state, own), shallowEqual)
    : () => undefined

  return (Screen => {
    const Component = Screen as FunctionComponent<object>
    const Bound = (own: object) => {
      const state = useStateInputs(own)
      const dispatch = useQelDispatch()
      const bound = useMemo(() => bind(actions, dispatch), [dispatch])
      const inputs = { ...state, ...bound } as State & BoundActions<Actions>
      useEffects?.(inputs)
      const further = useInputs?.(inputs)
      return <Component {...own} {...inputs} {...further} />
    }
    Bound.displayName = `Bound(${Component.displayName ?? Component.name})`
    return memo(Bound)
  }) as Injector<State & BoundActions<Actions> & Own>
}

/** The props that a wrapper passes to its screens: `InputsOf<typeof injectUser>`. */
export type InputsOf<Wrapper> = Wrapper extends { inputs?: infer Inputs }
  ? NonNullable<Inputs>
  : never

/** The props from the parent. For the navigator's screens, `route` contains the parameters. */
interface OwnInputs {
  route?: { params?: object }
}

type BoundActions<Actions> = {
  [Name in keyof Actions]: Actions[Name] extends (...args: infer Arguments) => infer Dispatched
    ? (
        ...args: Arguments
      ) => Dispatched extends (...args: never[]) => infer Result ? Result : Dispatched
    : never
}

interface Injector<Inputs> {
  <Screen extends ComponentType<Matching<Inputs, ComponentProps<Screen>>>>(
    Screen: Screen,
  ): FunctionComponent<Omit<ComponentProps<Screen>, keyof Inputs>>
  /** Never set. It lets `InputsOf` read the type. */
  inputs?: Inputs
}

/** The props that a screen declares must fit those that the wrapper passes. */
type Matching<Inputs, Declared> = {
  [Name in keyof Declared]: Name extends keyof Inputs
    ? Inputs[Name] extends Declared[Name]
      ? Declared[Name]
      : Inputs[Name]
    : Declared[Name]
}

const bind = (actions: object, dispatch: Dispatch<Action>) =>
  bindActionCreators(actions as ActionCreatorsMapObject, dispatch)
