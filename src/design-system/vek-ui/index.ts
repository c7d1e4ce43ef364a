export { Notifications } from './src/components/Notifications/Notifications'
export * from './src/animations'
