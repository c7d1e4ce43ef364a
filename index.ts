import 'expo'
import { AppRegistry } from 'react-native'
import { appManifest } from '@/config/package'
import { mountRoot } from '@/device/mountRoot'
import { App } from '@/start/App'

AppRegistry.registerComponent(appManifest.name, () => App)
mountRoot(appManifest.name)
