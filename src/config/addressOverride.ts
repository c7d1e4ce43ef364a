/**
 * Returns the system ("os") or edition ("platform") that the page's URL names, so that one build
 * can show all of them. Always undefined on phones and in store builds.
 */
export const getAddressOverride = (name: 'os' | 'platform'): string | undefined => {
  if (process.env.EXPO_PUBLIC_TEST_BUILD || __DEV__) {
    const query = globalThis.location?.search
    return (query && new URLSearchParams(query).get(name)) || undefined
  }
}
