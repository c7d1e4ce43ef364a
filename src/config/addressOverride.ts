/**
 * What the page's address asks for in place of the real system ("os") or edition ("platform"), so
 * that one build shows all of them. Phones and store builds have no such address.
 */
export const getAddressOverride = (name: 'os' | 'platform'): string | undefined => {
  if (process.env.EXPO_PUBLIC_TEST_BUILD || __DEV__) {
    const query = globalThis.location?.search
    return (query && new URLSearchParams(query).get(name)) || undefined
  }
}
