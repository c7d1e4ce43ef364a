import type { Product } from '@/engine/utils/records'

import { action, signal } from '../shared/actions'

export const productsActions = {
  loadProducts: action('LOAD_PRODUCTS', (challengeId: string) => ({ challengeId })),
  loadProductsSuccess: action('LOAD_PRODUCTS_SUCCESS', (data: Product[]) => ({ data })),
  loadProductsError: action('LOAD_PRODUCTS_ERROR', (error: unknown) => ({ error })),
  resetProducts: signal('RESET_PRODUCTS'),
}
