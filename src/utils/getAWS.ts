import { fetchJson } from '@/device/fetchJson'

interface StaticFile {
  /** whole address */
  path: string
  signal?: AbortSignal
}

/** Reads a static JSON file of the asset store. */
export const getAWS = <Content>({ path, signal }: StaticFile) =>
  fetchJson<Content>(path, { signal })
