import { Alert } from 'react-native'

/** The system's own box with a message and one button. */
export const showAlert = (message: string): void => Alert.alert(message)
