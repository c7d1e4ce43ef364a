import { fetchJson } from '@/device/fetchJson'

interface StaticFile {
  /** The full URL. */
  path: string
  signal?: AbortSignal
}

/** Fetches a static JSON file from the asset server. */
export const getAWS = <Content>({ path, signal }: StaticFile) =>
  fetchJson<Content>(path, { signal })
