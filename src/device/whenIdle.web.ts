export const whenIdle = (work: () => void): void => {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(() => work(), { timeout: 2000 })
  else work()
}
