export { braskNoActivityAnimation, fennrowNoActivityAnimation } from './athletes'
export { errorAnimation, successAnimation } from './status'
export { WinCelebrationAnimation } from './winCelebration'
