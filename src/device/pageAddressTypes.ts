import type { LinkingOptions, ParamListBase } from '@react-navigation/native'

export type AddressLinking = LinkingOptions<ParamListBase>

/** The screens that a path leads to; nothing when it leads nowhere. */
export type ReadPath = NonNullable<AddressLinking['getStateFromPath']>
