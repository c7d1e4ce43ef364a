import { appendListMethod } from './appendListMethod'

/** The values of an activity's `type`. "Walking" is the type of the daily step totals. */
export const SPORTS = appendListMethod({
  AMERICAN_FOOTBALL: 'AmericanFootball',
  AQUAGYM: 'Aquagym',
  ARCHERY: 'Archery',
  ATHLETICS: 'Athletics',
  BADMINTON: 'Badminton',
  BASEBALL: 'Baseball',
  BASKETBALL: 'Basketball',
  BOXING: 'Boxing',
  CARDIO_TRAINING: 'CardioTraining',
  CROSS_COUNTRY_SKIING: 'CrossCountrySkiing',
  CROSSFIT: 'Crossfit',
  CYCLING: 'Cycling',
  DANCE: 'Dance',
  ECO_ACTION: 'EcoAction',
  ELECTRIC_BIKE: 'ElectricBike',
  EXTREME_SPORTS: 'ExtremeSports',
  FENCING: 'Fencing',
  GOLF: 'Golf',
  HANDBALL: 'Handball',
  HANDBIKE: 'Handbike',
  HIKING: 'Hiking',
  HOCKEY: 'Hockey',
  HORSE_RIDING: 'HorseRiding',
  ICE_SKATING: 'IceSkating',
  INDOOR_CYCLING: 'IndoorCycling',
  KAYAKING: 'Kayaking',
  KITESURF: 'Kitesurf',
  MARTIAL_ARTS: 'MartialArts',
  MEDITATION: 'Meditation',
  PADEL: 'Padel',
  PETANQUE: 'Petanque',
  PILATE_GYM: 'PilateGym',
  ROCK_CLIMB: 'RockClimb',
  ROLLER: 'Roller',
  ROWING: 'Rowing',
  RUGBY: 'Rugby',
  RUNNING: 'Running',
  RUN_WHEELCHAIR: 'RunWheelchair',
  SAIL_AND_BOARD: 'SailAndBoard',
  SCUBA_DIVING: 'ScubaDiving',
  SKIING: 'Skiing',
  SOCCER: 'Soccer',
  SPEED_SKATING: 'SpeedSkating',
  SQUASH: 'Squash',
  STREET_WORKOUT: 'StreetWorkout',
  STRETCHING: 'Stretching',
  SURF: 'Surf',
  SWIMMING: 'Swimming',
  TABLE_TENNIS: 'TableTennis',
  TENNIS: 'Tennis',
  TREADMILL: 'Treadmill',
  VOLLEYBALL: 'Volleyball',
  WALKING: 'Walking',
  WALK_WHEELCHAIR: 'WalkWheelchair',
  WHEELCHAIR: 'Wheelchair',
  WATER_POLO: 'WaterPolo',
  WEIGHT_TRAINING: 'WeightTraining',
  WORKOUT: 'Workout',
  YOGA: 'Yoga',
})

export type Sport = ReturnType<typeof SPORTS.list>[number]

/**
 * Sport types with the names that outside trackers use, capitalised as `convertSport` does. If a
 * name is listed twice, the first row counts.
 */
const OUTSIDE_NAMES: [Sport, string[]][] = [
  ['AmericanFootball', ['American_football']],
  ['Basketball', ['Basketball']],
  ['Boxing', ['Boxing']],
  ['CrossCountrySkiing', ['Cross_country_skiing', 'Snowshoeing']],
  ['Cycling', ['Cycling', 'Biking']],
  ['ElectricBike', ['E_biking', 'E_bike_mountain', 'E_bike_fitness']],
  ['ExtremeSports', ['Hang_gliding', 'Sky_diving']],
  ['Golf', ['Golf']],
  ['Handbike', ['Hand_cycling']],
  ['Hiking', ['Walking', 'Mountaineering', 'Hiking', 'Snowshoeing']],
  ['HorseRiding', ['Horseback_riding']],
  ['IceSkating', ['Ice_skating']],
  ['IndoorCycling', ['Indoor_cycling', 'Elliptical']],
  ['Kitesurf', ['Kitesurfing']],
  ['RockClimb', ['Rock_climbing', 'Floor_climbing']],
  ['Roller', ['Inline_skating']],
  ['Rowing', ['Rowing']],
  ['Running', ['Running']],
  [
    'SailAndBoard',
    ['Paddling', 'Sailing', 'Stand_up_paddleboarding', 'Wakeboarding', 'Water_skiing'],
  ],
  ['Skiing', ['Alpine_skiing', 'Snowboarding']],
  ['Soccer', ['Soccer']],
  ['Surf', ['Surfing']],
  ['Swimming', ['Swimming']],
  ['Tennis', ['Tennis']],
  ['Treadmill', ['Treadmill', 'Indoor_running']],
  ['WeightTraining', ['Fitness_equipment', 'Training']],
  ['Yoga', ['Yoga']],
]

/**
 * The sport type for an activity name of an outside source. Never "Walking": that type is kept
 * for the daily steps, so a walk from outside is a hike.
 */
export function convertSport(outsideName?: string | null): Sport {
  const name = (outsideName || SPORTS.WORKOUT).trim()
  const normalised = name.charAt(0).toUpperCase() + name.slice(1).toLowerCase()
  const sport =
    SPORTS.list().find(type => type === normalised) ??
    OUTSIDE_NAMES.find(([, names]) => names.includes(normalised))?.[0] ??
    SPORTS.WORKOUT
  return sport === SPORTS.WALKING ? SPORTS.HIKING : sport
}
