import type { Product } from '@/engine/utils/records'

import { createReducer, update } from '../shared/reducers'
import { otherChallengeOpened, SharedActionTypes } from '../shared/sharedTypes'
import { productsActions as actions } from './actions'

export interface ProductsState {
  /** null until the first response. */
  data: Product[] | null
  error: unknown
}

export const initialState: ProductsState = { data: null, error: false }

export const productsReducer = createReducer(
  initialState,
  on => [
    on(actions.loadProducts, state => update(state, { error: false })),
    on(actions.loadProductsSuccess, (state, { data }) => update(state, { data })),
    on(actions.loadProductsError, (state, { error }) => update(state, { error })),
  ],
  { resetBy: [actions.resetProducts, otherChallengeOpened, SharedActionTypes.SIGN_OUT] },
)
