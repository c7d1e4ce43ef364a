/** The global variable `device`, which a test build offers in the browser's console. */
export interface SimulatedDevice {
  addWorkout: (workout: object) => void
  comeBack: () => void
  deliverHealthData: () => void
  failHealthReads: (times: number) => void
  fireSchedule: () => Promise<void>
  getSchedule: () => object | undefined
  getStickyNotification: () => { title: string } | undefined
  lastShare?: Record<string, string | null>
  leave: () => void
  openLink: (link: string) => void
  setAndroidPermission: (name: string, answer: string) => void
  setHealthConsent: (answer: string) => void
  setInstalledApps: (apps: string[]) => void
  setPushPermission: (status: number) => void
  setSteps: (day: string, count: number) => void
}
