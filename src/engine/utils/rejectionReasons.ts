import { ERRORS } from './constants/activityErrors'

/** The reasons that activity details show. An unsupported type gets the default text there. */
export const RejectionReasons = ERRORS.filter(({ key }) => key !== 'unsupportedActivityType')

/** The translation key of a rejection code. */
export function getErrorKeyFromType(code: string): string {
  const reason = RejectionReasons.find(({ match }) => match.includes(code))
  return `activity.error.${reason?.key ?? 'default'}`
}
