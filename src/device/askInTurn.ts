let lastQuestion: Promise<unknown> = Promise.resolve()

/**
 * Android shows one question about permissions at a time. A second one comes back as refused,
 * without the member having seen it.
 */
export const askInTurn = <Answer>(ask: () => Promise<Answer>): Promise<Answer> => {
  const answer = lastQuestion.then(ask)
  lastQuestion = answer.catch(() => {})
  return answer
}
