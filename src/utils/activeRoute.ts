interface RouteParams {
  pageViewType?: string
  id?: string
  slug?: string
  category?: { slug?: string }
}

/** What this reads of the navigation library's state, whole or partial. */
export interface NavigationState {
  index?: number
  routes: readonly { name: string; params?: object; state?: NavigationState }[]
}

/** The innermost route that is shown, or the outermost that says which page it is. */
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
