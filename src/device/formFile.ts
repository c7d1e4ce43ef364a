import type { AppendFile } from './formFileTypes'

export const appendFile: AppendFile = async (form, field, { uri, name, type }) => {
  // A phone's form reads the file itself, from its address.
  form.append(field, { uri, name, type } as unknown as Blob)
}
