import type { StoredGroup } from '../world'
import { byId, groupColors, idOf, type Sample, type Text } from './sample'

export const createGroups = (sample: Sample) => {
  const splash = (name: string) => sample.picture(`splash/${name}.png`)
  const group = (
    number: number,
    name: string,
    code: string,
    [en, fr]: Text,
    { display, ...fields }: Omit<StoredGroup, '_id' | 'name' | 'code'> = {},
  ): StoredGroup => ({
    _id: idOf('b', number),
    name,
    code,
    isDeleted: false,
    settings: { hasLiteFeatures: false },
    ...fields,
    display: {
      logo: sample.picture(`companies/logo-${code.toLowerCase()}.png`),
      cover: sample.picture(`covers/${code.toLowerCase()}.jpg`),
      color: groupColors[number % groupColors.length],
      emoji: '🏃',
      customSplashscreenUrl: null,
      ...(!fields.parent && { title: name, subtitle: en }),
      description: en,
      en: { description: en },
      fr: { description: fr },
      ...display,
    },
  })
  const below = (number: number) => ({ parent: idOf('b', number) })

  return byId([
    group(1, 'Demo Company', 'DEMO', ['Moving together since 2012', 'En mouvement depuis 2012'], {
      groupsLabel: [{ label: 'join.level.team', position: 1 }],
    }),
    group(11, 'Harbour Runners', 'TEAMA', ['The early birds of the port', 'Les lève-tôt du port'], {
      ...below(1),
    }),
    group(12, 'Hill Walkers', 'TEAMB', ['Never without a view', 'Jamais sans une belle vue'], {
      ...below(1),
      display: { customSplashscreenUrl: splash('hill-walkers'), emoji: '⛰️' },
      features: { splitTesting: { manualActivity: true } },
    }),
    group(2, 'Alder Group', 'ALDER', ['Two countries, one goal', 'Deux pays, un seul but'], {
      groupsLabel: [
        { label: 'join.level.country', position: 1 },
        { label: 'join.level.office', position: 2 },
      ],
      marvo: { logo: '/companies/alder.png' },
      display: { customSplashscreenUrl: splash('alder'), logo: undefined },
    }),
    group(21, 'Alder France', 'ALDERFR', ['From Lille to Nice', 'De Lille à Nice'], below(2)),
    group(22, 'Alder Britain', 'ALDERGB', ['Rain or shine', 'Par tous les temps'], below(2)),
    group(211, 'Lyon Office', 'LYON', ['Along the Rhône', 'Le long du Rhône'], below(21)),
    group(212, 'Nantes Office', 'NANTES', ['Towards the ocean', "Vers l'océan"], below(21)),
    group(221, 'Leeds Office', 'LEEDS', ['Over the moors', 'À travers la lande'], below(22)),
    group(3, 'Solo Works', 'SOLO', ['Small and quick', 'Petits et rapides'], {
      display: { cover: undefined, logo: undefined },
    }),
    group(4, 'Paused Works', 'PAUSED', ['Back next season', 'De retour la saison prochaine'], {
      isDeleted: true,
    }),
    group(5, 'Light Club', 'LIGHT', ['Ten minutes a day', 'Dix minutes par jour'], {
      settings: { hasLiteFeatures: true },
      groupsLabel: [{ label: 'join.level.team', position: 1 }],
    }),
    group(51, 'Morning Light', 'LIGHTA', ['Before the coffee', 'Avant le café'], {
      ...below(5),
      settings: { hasLiteFeatures: true },
    }),
    group(6, 'Swim Club', 'CLUB', ['Lanes for everyone', 'Des couloirs pour tous'], {
      display: { emoji: '🏊' },
    }),
    group(7, 'Birch Industries', 'BIRCH', ['Every site in step', 'Tous les sites au même pas'], {
      groupsLabel: [
        { label: 'join.level.region', position: 1 },
        { label: 'join.level.site', position: 2 },
        { label: 'join.level.crew', position: 3 },
      ],
    }),
    group(71, 'North', 'NORTH', ['Against the wind', 'Face au vent'], below(7)),
    group(72, 'South', 'SOUTH', ['In the sun', 'Au soleil'], below(7)),
    group(711, 'Lille Plant', 'LILLE', ['Over the cobbles', 'Sur les pavés'], below(71)),
    group(721, 'Nice Depot', 'NICE', ['Along the sea', 'En bord de mer'], below(72)),
    group(7111, 'Day Shift', 'DAY', ['Out at noon', 'Dehors à midi'], below(711)),
    group(7112, 'Night Shift', 'NIGHT', ['Under the stars', 'Sous les étoiles'], below(711)),
    group(
      7211,
      'Drivers',
      'DRIVERS',
      ['A walk at every stop', 'Un tour à chaque arrêt'],
      below(721),
    ),
  ])
}
