import { reportError } from '@/tracking'

/** What is tried again and again reports only the first of several failures in a row. */
export const createFailureSeries = () => {
  let hasFailed = false
  return {
    report: (...report: Parameters<typeof reportError>) => {
      if (!hasFailed) reportError(...report)
      hasFailed = true
    },
    end: () => {
      hasFailed = false
    },
  }
}
