export { Notifications } from './src/components/Notifications/Notifications'
