export { singleSportNavigator as fennrowNavigator } from '../shared/singleSportNavigator'
