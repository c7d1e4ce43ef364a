import type { ProductsState } from './reducer'

interface State {
  products: ProductsState
}

export const productsSelectors = {
  productsDataSelector: ({ products }: State) => products.data,
  /** The first product, which is the only one of most challenges. */
  productDataSelector: ({ products }: State) => (products.data ? products.data[0] : null),
  productsErrorSelector: ({ products }: State) => products.error,
}
