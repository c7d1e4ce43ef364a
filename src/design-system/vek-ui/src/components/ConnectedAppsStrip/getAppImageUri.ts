import { getBuildValue } from '@/config/build'

const FILE_NAMES = new Map([
  ['googlefit', 'google'],
  ['vandrel', 'vandrel-tracker'],
  ['withings', 'healthmate'],
])

/** URL of a tracker's small icon. */
export const getAppImageUri = (name: string) =>
  `${getBuildValue('ASSETS_URL')}/images/applications/small/${FILE_NAMES.get(name) ?? name}.png`
