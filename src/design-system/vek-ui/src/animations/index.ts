export { braskNoActivityAnimation, fennrowNoActivityAnimation } from './athletes'
export type { VectorAnimationData } from './build'
export { errorAnimation, successAnimation } from './status'
export { WinCelebrationAnimation } from './winCelebration'
