/** Runners and cyclists pass through the same screens. */
export { braskNavigator as fennrowNavigator } from '../brask/navigator'
