import { PATIENCE } from '@/engine/api/inTime'
import type { RequestHandle } from '@/engine/api/request'

/** Gives up a request that a sheet or a list waits for: a silent server must not hold it for ever. */
export const answerInTime = async <Answer>({ request, cancel }: RequestHandle<Answer>) => {
  const timer = setTimeout(cancel, PATIENCE)
  try {
    return await request
  } finally {
    clearTimeout(timer)
  }
}
