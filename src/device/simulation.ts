/**
 * Whatever a browser can only simulate is driven through one object, `device`, in the console of
 * development and test builds.
 */
export const simulate = (functions: Record<string, unknown>): void => {
  if (process.env.EXPO_PUBLIC_TEST_BUILD || __DEV__) {
    const page = globalThis as { device?: Record<string, unknown> }
    page.device = { ...page.device, ...functions }
  }
}
