import 'expo'
import { AppRegistry } from 'react-native'
import { appManifest } from '@/config/package'
import { mountRoot } from '@/device/mountRoot'
import { keepToPhoneColumn } from '@/device/phoneColumn'
import { App } from '@/start/App'

keepToPhoneColumn()

// `require` runs the module immediately. The import alone would run it at the first render, which
// never comes when a phone starts the application only for the background task.
require('@/start/App')

AppRegistry.registerComponent(appManifest.name, () => App)
mountRoot(appManifest.name)
