import { Asset } from 'expo-asset'
import { File } from 'expo-file-system'

/** Returns the content of a bundled file as a `data:` URL, which pages of any origin can read. */
export const readAsDataAddress = async (file: number, type: string): Promise<string> => {
  const { localUri } = await Asset.fromModule(file).downloadAsync()
  return `data:${type};base64,${await new File(localUri!).base64()}`
}
