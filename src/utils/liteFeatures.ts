/** What a company with lite features goes without. */
export const LITE_FEATURE_KEYS = {
  YOUTUBE: 'more.coachingVideo.title',
  TEAM_INTERACTION: 'TeamInteraction',
  CHANGE_GROUP: 'ChangeGroup',
  PROFILE_TEAM: 'ProfileTeam',
} as const

/** Whether the lite mode hides it. Callers know whether that mode is on. */
export const isLiteFeatureHidden = (key?: string): boolean =>
  Object.values(LITE_FEATURE_KEYS).some(hidden => hidden === key)
