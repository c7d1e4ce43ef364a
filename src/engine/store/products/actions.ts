import type { Product } from '@/engine/utils/records'

import { action, failure, signal } from '../shared/actions'

export const productsActions = {
  loadProducts: action('LOAD_PRODUCTS', (challengeId: string) => ({ challengeId })),
  loadProductsSuccess: action('LOAD_PRODUCTS_SUCCESS', (data: Product[]) => ({ data })),
  loadProductsError: failure('LOAD_PRODUCTS_ERROR'),
  resetProducts: signal('RESET_PRODUCTS'),
}
