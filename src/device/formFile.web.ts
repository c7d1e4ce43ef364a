import type { AppendFile } from './formFileTypes'

export const appendFile: AppendFile = async (form, field, { uri, name, type, file }) => {
  const content = file ?? (await (await fetch(uri)).blob())
  form.append(field, new File([content], name, { type }))
}
