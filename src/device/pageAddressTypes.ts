import type { LinkingOptions, NavigationState, ParamListBase } from '@react-navigation/native'

export type AddressLinking = LinkingOptions<ParamListBase>

export type GetState = () => NavigationState | undefined

/** The screens that a path leads to; nothing when it leads nowhere. */
export type ReadPath = NonNullable<AddressLinking['getStateFromPath']>
