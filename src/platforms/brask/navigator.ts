export { singleSportNavigator as braskNavigator } from '../shared/singleSportNavigator'
