import 'expo'
import { AppRegistry } from 'react-native'
import { appManifest } from '@/config/package'
import { mountRoot } from '@/device/mountRoot'
import { keepToPhoneColumn } from '@/device/phoneColumn'
import { App } from '@/start/App'

keepToPhoneColumn()

// The root's code runs here, not with the first screen: a phone may start the application for
// the background task alone. The import by itself would wait until the root is drawn.
require('@/start/App')

AppRegistry.registerComponent(appManifest.name, () => App)
mountRoot(appManifest.name)
