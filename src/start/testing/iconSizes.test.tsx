import { layOut } from './phoneLayout'
import { renderScreen } from './renderScreen'
import { idOf, services, startStore } from './sampleClub'
import { waitFor } from '@testing-library/react-native'
import { processColor } from 'react-native'
import { ConfirmActivityStep } from '@/components/screens/activities/create/ConfirmActivityStep'
import { InstantWinRemainingPrizes } from '@/components/screens/instantWin'
import { HelpScreen } from '@/components/screens/more/help/HelpScreen'
import { ProfileStatItem } from '@/components/screens/profile/stats/ProfileStatItem'
import { ChallengeActivitiesHeader } from '@/components/screens/tabs/challenges/page/activities/ChallengeActivitiesHeader'

type Box = ReturnType<typeof layOut>

const find = (type: string, box = layOut()): Box[] =>
  box.element.type === type ? [box] : box.children.flatMap(child => find(type, child))
const findIcons = () => find('RNSVGSvgView')

/** Returns the coloured disc, which contains the view around the icon. */
const findDisc = (box = layOut()): Box | undefined =>
  box.children.some(({ children }) => children[0]?.element.type === 'RNSVGSvgView')
    ? box
    : box.children.map(findDisc).find(Boolean)

const nothingCounted = { challengeActivities: [], challengeActivitiesLoading: false }
const question = { loading: false, onPressCancel: () => {}, onPressConfirm: () => {} }

// The last two have an icon of their own for this sport.
test.each(['fennrow', 'jundle', 'morvish'])(
  'the discs of sports are round in %s',
  async edition => {
    const store = await startStore(1)
    for (const [size, shown] of [
      [48, <ChallengeActivitiesHeader {...nothingCounted} typesCondition={['Running']} />],
      [72, <ConfirmActivityStep {...question} activityType="Running" />],
    ] as const) {
      renderScreen(shown, { edition, store })
      await waitFor(() => expect(findDisc()?.layout).toMatchObject({ height: size, width: size }))
    }
  },
)

test('each sport of a profile has an icon of its own, and all have one size', async () => {
  const activitiesType = ['Running', 'Yoga', 'Tennis', 'Hiking', 'Workout']
  await services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, { activitiesType })
  const store = await startStore(1)
  const outlines = activitiesType.map(type => {
    renderScreen(<ProfileStatItem type={type.toLowerCase()} value={2} />, { store })
    expect(findIcons()).toMatchObject([{ layout: { height: 26, width: 24 } }])
    return find('RNSVGPath')[0]?.element.props.d
  })
  expect(new Set(outlines).size).toBe(activitiesType.length)
})

test('the gift beside the prizes that are left is as large as the text', async () => {
  const prizes = <InstantWinRemainingPrizes challengeId={idOf('d', 13)} withModal />
  renderScreen(prizes, { store: await startStore(1) })
  await waitFor(() => expect(findIcons()).toMatchObject([{ layout: { height: 21, width: 21 } }]))
})

test.each([
  ['fennrow', '#FF5630'],
  // The yellow of this edition could not be seen on white.
  ['ostrel', '#1C4F96'],
])('the bolt on the help page has the colour of %s', async (edition, color) => {
  renderScreen(HelpScreen, { edition, store: await startStore(1) })
  const bolts = findIcons().filter(({ layout }) => layout.height === 24 && layout.width === 14)
  expect(bolts.flatMap(bolt => find('RNSVGPath', bolt))).toMatchObject([
    { element: { props: { fill: { payload: processColor(color) } } } },
  ])
})
