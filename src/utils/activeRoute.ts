interface RouteParams {
  pageViewType?: string
  id?: string
  slug?: string
  category?: { slug?: string }
}

/** The part of React Navigation's state that `getActiveRouteName` reads. The state may be partial. */
export interface NavigationState {
  index?: number
  routes: readonly { name: string; params?: object; state?: NavigationState }[]
}

/** Returns the innermost active route, or the outermost active one with a `pageViewType`. */
export const getActiveRouteName = (
  state?: NavigationState | null,
): { route: string; pageViewType?: string; id?: string } | null => {
  const active = state?.routes[state.index ?? state.routes.length - 1]
  if (!active) return null
  const { pageViewType, id, slug, category }: RouteParams = active.params ?? {}
  if (pageViewType) {
    const page = id || slug || category?.slug
    return { route: `${active.name}/${page}`, pageViewType, id: page }
  }
  return active.state ? getActiveRouteName(active.state) : { route: active.name }
}
