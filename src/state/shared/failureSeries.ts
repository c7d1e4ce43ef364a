import { reportError } from '@/tracking'

/** What is tried again and again reports only the first of several failures in a row. */
export const createFailureSeries = () => {
  let hasFailed = false
  return {
    report: (error: unknown) => {
      if (!hasFailed) reportError(error)
      hasFailed = true
    },
    end: () => {
      hasFailed = false
    },
  }
}
