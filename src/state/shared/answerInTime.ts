import { PATIENCE } from '@/engine/api/inTime'
import type { RequestHandle } from '@/engine/api/request'

/**
 * Returns the response, but cancels the request after `PATIENCE`. Otherwise a silent server could
 * block a modal or a list for ever.
 */
export const answerInTime = async <Answer>({ request, cancel }: RequestHandle<Answer>) => {
  const timer = setTimeout(cancel, PATIENCE)
  try {
    return await request
  } finally {
    clearTimeout(timer)
  }
}
