import 'expo'
import { AppRegistry } from 'react-native'
import { appManifest } from '@/config/package'
import { mountRoot } from '@/device/mountRoot'
import { App } from '@/start/App'

// Read here, its code runs at once and not with the first screen: a phone may start the application
// for the background task alone.
const Root = App

AppRegistry.registerComponent(appManifest.name, () => Root)
mountRoot(appManifest.name)
