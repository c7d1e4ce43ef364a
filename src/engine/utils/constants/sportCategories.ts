import type { Sport } from './sports'

export const sportCategories = [
  { name: 'runningCategory', types: ['Running', 'Treadmill', 'RunWheelchair'] },
  { name: 'cyclingCategory', types: ['Cycling', 'IndoorCycling', 'Handbike', 'ElectricBike'] },
  { name: 'swimmingCategory', types: ['Swimming'] },
  { name: 'dailyCategory', types: ['Walking', 'Wheelchair'] },
  { name: 'fightCategory', types: ['Fencing', 'Boxing', 'MartialArts'] },
  {
    name: 'collectiveCategory',
    types: [
      'Basketball',
      'Handball',
      'Hockey',
      'Rugby',
      'Soccer',
      'Volleyball',
      'AmericanFootball',
      'Baseball',
      'WaterPolo',
    ],
  },
  {
    name: 'fitnessCategory',
    types: [
      'Meditation',
      'Rowing',
      'Aquagym',
      'Crossfit',
      'Dance',
      'PilateGym',
      'WeightTraining',
      'Yoga',
      'CardioTraining',
      'StreetWorkout',
      'Athletics',
      'Stretching',
    ],
  },
  {
    name: 'ridingCategory',
    types: ['IceSkating', 'SpeedSkating', 'Roller', 'Kitesurf', 'SailAndBoard', 'Surf'],
  },
  {
    name: 'outdoorCategory',
    types: [
      'Kayaking',
      'ScubaDiving',
      'ExtremeSports',
      'Archery',
      'Golf',
      'HorseRiding',
      'RockClimb',
      'Petanque',
    ],
  },
  { name: 'racketCategory', types: ['Badminton', 'Squash', 'TableTennis', 'Tennis', 'Padel'] },
  { name: 'walkingCategory', types: ['Hiking', 'WalkWheelchair'] },
  { name: 'othersCategory', types: [] },
] as const satisfies { name: string; types: Sport[] }[]

export type SportCategory = (typeof sportCategories)[number]['name']

export function getCategoryFromSport(sport: string): SportCategory {
  const isOfCategory = ({ types }: { types: readonly string[] }) => types.includes(sport)
  return sportCategories.find(isOfCategory)?.name ?? 'othersCategory'
}

export const SPORT_CATEGORIES = { sportCategories, getCategoryFromSport }
