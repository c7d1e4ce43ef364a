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
 * Declares a wrapper that binds screens to the store:
 *
 *     export const injectCart = createInjector({
 *       state: (state: RootState) => ({ cart: getCart(state) }),
 *       actions: { emptyCart },
 *     })
 *
 * The screen receives its own inputs, over them those from the state, and over them the actions,
 * which give back what the store makes of them. It is drawn again only when one of them changes.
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
  /** Reads the store, and the inputs that the screen has from its parent. */
  state?: (state: RootState, own: OwnInputs) => State
  actions?: Actions
  /** Acts when the screen mounts or its inputs change: a place for hooks. */
  useEffects?: (inputs: State & BoundActions<Actions>) => void
  /** The same, where the screen needs to know how that went: gives further inputs. */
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

/** What a wrapper hands to its screens: `InputsOf<typeof injectUser>`. */
export type InputsOf<Wrapper> = Wrapper extends { inputs?: infer Inputs }
  ? NonNullable<Inputs>
  : never

/** Screens of the navigation find their parameters here. */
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
  /** Never there: it lets `InputsOf` read the type. */
  inputs?: Inputs
}

/** What a screen declares must fit what the wrapper hands over. */
type Matching<Inputs, Declared> = {
  [Name in keyof Declared]: Name extends keyof Inputs
    ? Inputs[Name] extends Declared[Name]
      ? Declared[Name]
      : Inputs[Name]
    : Declared[Name]
}

const bind = (actions: object, dispatch: Dispatch<Action>) =>
  bindActionCreators(actions as ActionCreatorsMapObject, dispatch)
