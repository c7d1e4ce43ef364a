import { reportError } from '@/tracking'

/**
 * Reports only the first of several failures in a row, for requests that are repeated until they
 * succeed.
 */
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
