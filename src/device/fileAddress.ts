import { Asset } from 'expo-asset'
import { File } from 'expo-file-system'

/** The content of a packaged file as an address that pages of foreign origin can read too. */
export const readAsDataAddress = async (file: number, type: string): Promise<string> => {
  const { localUri } = await Asset.fromModule(file).downloadAsync()
  return `data:${type};base64,${await new File(localUri!).base64()}`
}
