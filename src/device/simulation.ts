/**
 * Whatever a browser can only simulate is driven through one object, `device`, in the console of
 * development and test builds. Callers spell that condition out themselves: only then does the
 * bundler leave their functions out of the other builds.
 */
export const simulate = (functions: Record<string, unknown>): void => {
  const page = globalThis as { device?: Record<string, unknown> }
  page.device = { ...page.device, ...functions }
}
