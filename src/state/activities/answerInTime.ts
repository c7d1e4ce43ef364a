import type { RequestHandle } from '@/engine/api/request'

const PATIENCE = 30_000

/** For requests that lock their sheet while they run: a silent server must not lock it for ever. */
export const answerInTime = async <Answer>({ request, cancel }: RequestHandle<Answer>) => {
  const timer = setTimeout(cancel, PATIENCE)
  try {
    return await request
  } finally {
    clearTimeout(timer)
  }
}
