/** The features that companies with lite features do not have. */
export const LITE_FEATURE_KEYS = {
  YOUTUBE: 'more.coachingVideo.title',
  TEAM_INTERACTION: 'TeamInteraction',
  CHANGE_GROUP: 'ChangeGroup',
  PROFILE_TEAM: 'ProfileTeam',
} as const

/** Returns whether lite mode hides the feature. The caller checks whether the mode is on. */
export const isLiteFeatureHidden = (key?: string): boolean =>
  Object.values(LITE_FEATURE_KEYS).some(hidden => hidden === key)
