import type { ComponentType, FunctionComponent } from 'react'

/**
 * Combines the wrappers of a screen into one. The outermost comes first:
 *
 *     const wrap = compose(injectUser, withI18n, withTheme)
 *     type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.PROFILE>
 *
 * The parent must pass the props that the screen declares and no wrapper passes. A wrapper's type
 * lists its props in `inputs`.
 */
export const compose = <const Wrappers extends readonly AnyWrapper[]>(...wrappers: Wrappers) =>
  ((Screen: unknown) =>
    wrappers.reduceRight((inner, wrap) => wrap(inner as never), Screen)) as Wrapper<
    InputsOfAll<Wrappers>
  >

/** A wrapper that passes these props to a component. The component may declare any of them. */
export interface Wrapper<Inputs> {
  <Props extends object>(
    Screen: ComponentType<Props> & Fitting<Inputs, Props>,
  ): FunctionComponent<Omit<Props, keyof Inputs>>
  /** Never set. It lets `InputsOf` read the type. */
  inputs?: Inputs
}

type AnyWrapper = (Screen: never) => unknown

/** If two wrappers pass a prop of the same name, the inner one wins. */
type InputsOfAll<Wrappers, Outer = object> = Wrappers extends readonly [infer First, ...infer Rest]
  ? InputsOfAll<Rest, Overlaid<Outer, HandedBy<First>>>
  : Outer

type Overlaid<Outer, Inner> = {
  [Name in keyof Outer as Exclude<Name, keyof Inner>]: Outer[Name]
} & Inner

type HandedBy<One> = 'inputs' extends keyof One ? NonNullable<One['inputs']> : object

/**
 * Accepts every screen whose props fit. For others, the compiler error names the props that do not.
 */
type Fitting<Inputs, Props> = [Misfits<Inputs, Props>] extends [never]
  ? unknown
  : { inputsOfAnotherType: Misfits<Inputs, Props> }

type Misfits<Inputs, Props> = {
  [Name in keyof Inputs & keyof Props]: Inputs[Name] extends Props[Name] ? never : Name
}[keyof Inputs & keyof Props]
