export const openAppSettings = (): void => console.info('The phone opens the settings of the app.')
