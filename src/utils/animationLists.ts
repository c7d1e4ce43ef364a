import { getBuildValue } from '@/config/build'
import { fetchJson } from '@/device/fetchJson'
import { readList } from '@/engine/utils/readList'

/** Addresses of animations, by the name of their list. */
export type AnimationLists = Record<string, string[]>

export const fetchGifs = () =>
  fetchJson<AnimationLists>(`${getBuildValue('ASSETS_URL')}/qel/static/json/instant-win.json`)

/** One animation of a list, read anew at every call. An empty list gives none. */
export const getRandomGif = async (listName: string): Promise<string | undefined> => {
  const list = readList((await fetchGifs())[listName])
  if (!list) throw new Error(`No list of animations is called "${listName}"`)
  return list[Math.floor(Math.random() * list.length)]
}
