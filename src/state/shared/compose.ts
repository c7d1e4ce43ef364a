import type { ComponentType, FunctionComponent } from 'react'

/**
 * The wrappers of a screen as one list, outermost first:
 *
 *     const wrap = compose(injectUser, withI18n, withTheme)
 *     type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.PROFILE>
 *
 * What the screen declares and no wrapper hands over is left for its parent to give. A wrapper tells
 * what it hands over by `inputs` in its type; one without that hands over nothing.
 */
export const compose = <const Wrappers extends readonly AnyWrapper[]>(...wrappers: Wrappers) =>
  ((Screen: unknown) =>
    wrappers.reduceRight((inner, wrap) => wrap(inner as never), Screen)) as Wrapper<
    InputsOfAll<Wrappers>
  >

/** Hands these inputs to a component, which may declare any of them. */
export interface Wrapper<Inputs> {
  <Props extends object>(
    Screen: ComponentType<Props> & Fitting<Inputs, Props>,
  ): FunctionComponent<Omit<Props, keyof Inputs>>
  /** Never there: it lets `InputsOf` read the type. */
  inputs?: Inputs
}

type AnyWrapper = (Screen: never) => unknown

/** Of two inputs with one name the inner wrapper's counts. */
type InputsOfAll<Wrappers, Outer = object> = Wrappers extends readonly [infer First, ...infer Rest]
  ? InputsOfAll<Rest, Overlaid<Outer, HandedBy<First>>>
  : Outer

type Overlaid<Outer, Inner> = {
  [Name in keyof Outer as Exclude<Name, keyof Inner>]: Outer[Name]
} & Inner

type HandedBy<One> = 'inputs' extends keyof One ? NonNullable<One['inputs']> : object

/** Nothing more is asked of a screen whose inputs fit. Else the compiler names those that do not. */
type Fitting<Inputs, Props> = [Misfits<Inputs, Props>] extends [never]
  ? unknown
  : { inputsOfAnotherType: Misfits<Inputs, Props> }

type Misfits<Inputs, Props> = {
  [Name in keyof Inputs & keyof Props]: Inputs[Name] extends Props[Name] ? never : Name
}[keyof Inputs & keyof Props]
