import type { ChallengeConditions } from '../records'

/** What the conditions measure: `minDistance` and `maxDistance` both count as "distance". */
export function getChallengeConditions(conditions: ChallengeConditions | null | undefined) {
  const names = Object.keys(conditions ?? {}).flatMap(key => {
    const name = /(?:min|max)(.*)/.exec(key)?.[1]
    return name === undefined ? [] : [name.toLowerCase()]
  })
  return [...new Set(names)]
}

export function hasMultipleConditions({
  conditions,
}: {
  conditions: ChallengeConditions | null | undefined
}) {
  const combinations = conditions?.combinations?.length ?? 0
  return combinations > 0 ? combinations > 1 : getChallengeConditions(conditions).length > 1
}

/** The one unit by which a challenge is ranked. */
export function getSingleCondition(conditions: ChallengeConditions | null | undefined): string {
  if (hasMultipleConditions({ conditions }) || conditions?.combinations?.length) return 'points'
  return conditions?.unit || getChallengeConditions(conditions)[0] || 'points'
}

/** Whether one line of text can show the progress. */
export const shouldDisplayLiteralProgression = ({
  conditions,
  customObjective,
}: {
  conditions: ChallengeConditions | null | undefined
  customObjective?: unknown
}) => !customObjective && !hasMultipleConditions({ conditions }) && !conditions?.repeat
