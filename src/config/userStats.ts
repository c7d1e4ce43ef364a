/** Activity types as the server spells them, then the statistics that are no activity type. */
export const UserStatsConstants = {
  CYCLING: 'Cycling',
  RUNNING: 'Running',
  SWIMMING: 'Swimming',
  WALKING: 'Walking',
  WORKOUT: 'Workout',
  WHEELCHAIR: 'Wheelchair',
  DISTANCE: 'distance',
  POINTS: 'points',
  PUSHES: 'pushes',
  STEPS: 'steps',
} as const
