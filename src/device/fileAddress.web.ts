import { Asset } from 'expo-asset'

export const readAsDataAddress = async (file: number, type: string): Promise<string> => {
  const content = await (await fetch(Asset.fromModule(file).uri)).blob()
  return new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(new Blob([content], { type }))
  })
}
