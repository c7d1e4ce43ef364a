import { getBuildValue } from '@/config/build'
import { fetchJson } from '@/device/fetchJson'
import { readList } from '@/engine/utils/readList'

/** The URLs of animations, by the name of their list. */
export type AnimationLists = Record<string, string[]>

export const fetchGifs = () =>
  fetchJson<AnimationLists>(`${getBuildValue('ASSETS_URL')}/qel/static/json/instant-win.json`)

/**
 * Returns a random animation from a list, which is fetched at every call. `undefined` for an empty
 * list.
 */
export const getRandomGif = async (listName: string): Promise<string | undefined> => {
  const list = readList((await fetchGifs())[listName])
  if (!list) throw new Error(`No list of animations is called "${listName}"`)
  return list[Math.floor(Math.random() * list.length)]
}
