import { testEveryScreen } from './testEveryScreen'

testEveryScreen('ios')
