import type { AppendFile } from './formFileTypes'

export const appendFile: AppendFile = async (form, field, { uri, name, type }) => {
  // A phone reads the file itself when it sends the form.
  form.append(field, { uri, name, type } as unknown as Blob)
}
