import type { ScreenKey } from '@/shell/navigation'
import { createSample, idOf } from '../../../local-services/data/sample'
import { createTeamComments, createTeamPosts } from '../../../local-services/data/teamFeed'

/** One way to see a screen with the sample club's data. */
export interface ScreenSample {
  /** Distinguishes the sample from others of the same screen. */
  name?: string
  /** An edition that has the screen; fennrow by default. */
  edition?: string
  /** Number of the sample member who is signed in; Ann by default. */
  member?: number
  /** Replaces the member's email address, for one that belongs to no company. */
  email?: string
  params?: object
  /** The screen beneath this one, which loads records that this one needs. */
  from?: { key: ScreenKey; params: object }
  /** The company's code that was entered before. */
  code?: string
  /** The buttons that lead to a pop-up, by their English texts. */
  presses?: string[]
}

export const [NOBODY, ANN, BEN, CLEO, EVE] = [0, 1, 2, 3, 5]

const challenge = (number: number) => idOf('d', number)

const pageOf = (number: number) =>
  ({ key: 'ChallengeScreen', params: { id: challenge(number) } }) as const

const annsProfile = { key: 'ProfileScreen', params: { userId: idOf('a', ANN) } } as const

const challengePage = (name: string, number: number, presses?: string[]): ScreenSample => ({
  name,
  params: { id: challenge(number) },
  presses,
})

const picture = (name: string) => `http://localhost:4400/assets/${name}`

const finisher = { objective: '10 km', chrono: '52:10', userRanking: 12, totalFinishers: 44 }

const marvo = { edition: 'marvo' }

const newcomer = (edition: string) => [{ edition, member: CLEO }]

/** Samples of every screen, for the tests of the phone code and for `npm run screenshots`. */
const samples: Record<ScreenKey, ScreenSample[]> = {
  DashboardFeedScreen: [{}, { name: 'new activity', presses: ['Add an activity'] }],

  ChallengesListScreen: [{}],
  ChallengesListRegisteredActiveScreen: [{}],
  ChallengesListRegisteredFinishedScreen: [{}],
  ChallengesListFinishedScreen: [{}],
  ChallengeScreen: [
    challengePage('open', 1),
    challengePage('registration', 1, ['Join the challenge']),
    challengePage('under way', 2),
    challengePage('race', 7),
    challengePage('checkout', 10, ['Join the challenge']),
    challengePage('draw', 14),
    challengePage('teams', 16),
    challengePage('charity', 18),
  ],
  ChallengeRankingScreen: [{ from: pageOf(3), params: { challengeId: challenge(3) } }],
  RaceRankingScreen: [{ from: pageOf(7), params: { id: challenge(7) } }],
  RaceResultScreen: [{ from: pageOf(7), params: { id: challenge(7) } }],
  ShareCarouselScreen: [
    {
      params: {
        screenTitle: 'ds-challenges.race.shareYourRace',
        shareButtonsConfig: ['INSTAGRAM_POST', 'FACEBOOK', 'TWITTER', 'OTHER'],
        carouselItems: [
          {
            componentName: 'FinisherImage',
            componentIdentifier: 'finisher image with stats',
            params: {
              ...finisher,
              backgroundImage: picture('covers/autumn-10k.jpg'),
              hasFullBackground: true,
            },
          },
          {
            componentName: 'FinisherImage',
            componentIdentifier: 'finisher image with badge',
            params: { ...finisher, backgroundImage: picture('badges/autumn-10k.png') },
          },
        ],
      },
    },
  ],
  InstantWinWinnersScreen: [{ from: pageOf(14) }],
  InstantWinScreen: [{ from: pageOf(14) }],
  ChallengeMyTeamScreen: [
    { from: pageOf(25) },
    { name: 'settings', from: pageOf(25), presses: ['Team settings'] },
  ],
  ChallengeTeamListScreen: [{ from: pageOf(15) }],
  ChallengeCreateTeamScreen: [{ from: pageOf(15) }],
  ChallengeJoinTeamByCodeScreen: [{ from: pageOf(15) }],
  ChallengeJoinTeamInfoScreen: [{ params: { challengeId: challenge(15), code: 'TEAM01' } }],

  ExplorerScreen: [{}],
  ArticlesListScreen: [{}],
  MostViewedArticlesScreen: [{}],
  ArticlesByCategoryScreen: [{ params: { id: '12' } }],
  ArticleScreen: [{ params: { slug: 'ten-minutes-that-change-your-day' } }],

  RewardsListScreen: [{}],
  RewardScreen: [
    { params: { id: idOf('e', 1) } },
    { name: 'redeeming', params: { id: idOf('e', 1) }, presses: ['Get it for'] },
  ],
  UserRewardsListScreen: [{}],

  TeamHubScreen: [marvo],
  TeamFeedScreen: [marvo],
  MessageEditorScreen: [marvo],
  CommentListScreen: [
    {
      ...marvo,
      // A getter, because the ids of posts contain their date.
      get params() {
        const sample = createSample(new Date(), '')
        const [comment] = createTeamComments(sample, createTeamPosts(sample)).values()
        return { activityId: comment?.activity_id }
      },
    },
  ],
  GeneralLeaderboardScreen: [marvo, { ...marvo, name: 'filters', presses: ['Filters'] }],
  SubteamLeaderboardScreen: [
    { ...marvo, params: { subTeamId: idOf('b', 11), teamName: 'Harbour Runners' } },
  ],
  ProfileScreen: [
    { params: annsProfile.params },
    { name: 'of another', params: { userId: idOf('a', BEN) } },
  ],
  BadgesScreen: [
    { ...marvo, from: annsProfile, params: { ...annsProfile.params, badgesType: 'standard' } },
  ],
  ImagePreviewScreen: [{ params: { imageSource: picture('team/harbour-at-dawn.jpg') } }],

  MoreScreen: [{}],
  SettingsScreen: [{}, { name: 'deletion', presses: ['Delete my account'] }],
  AppearanceScreen: [{}],
  LanguagesScreen: [{}],
  UnitiesScreen: [{}],
  StoreScreen: [{}],
  PushNotificationsScreen: [{}],
  EmailNotificationsScreen: [{}],
  MoreCookiesPrivacyScreen: [{}],
  MoreChangeGroupScreen: [marvo],
  ConnectAppListScreen: [{}],
  ConnectAppDetailsScreen: [{ params: { appName: 'vandrel' } }],
  IosHealthScreen: [{}],
  HelpScreen: [{}],
  ContactScreen: [{}],
  WebviewScreen: [
    { params: { path: 'http://localhost:4400/web/help', absolute: true, connect: false } },
  ],
  CookiesPrivacyScreen: [{}],
  PushAuthorizationsScreen: [{}],
  ChangeGroupScreen: [{ edition: 'pembly' }],
  SelectGroupScreen: [{ edition: 'morvish', member: EVE }],
  MissingUserInfosScreen: [{ member: EVE }],

  LoginScreen: [{ member: NOBODY }],
  SignupScreen: [{ ...marvo, member: NOBODY }],
  SelectEnterpriseScreen: [{ ...marvo, member: NOBODY }],
  JoinRootGroupScreen: [{ ...marvo, member: NOBODY }],
  JoinRootGroupConfirmScreen: [{ ...marvo, member: NOBODY, code: 'DEMO' }],
  JoinRootGroupErrorScreen: [{ ...marvo, member: NOBODY }],
  PausedExperienceScreen: [{ ...marvo, member: NOBODY }],

  JoinSelectScreen: [{ ...marvo, member: CLEO, code: 'ALDER' }],
  JoinSelectConfirmScreen: [
    {
      ...marvo,
      member: CLEO,
      params: { team: { _id: idOf('b', 11), name: 'Harbour Runners', randomColor: '#2B5FE3' } },
    },
  ],
  JoinWithCodeScreen: newcomer('vasken'),
  UserTypeCheckingScreen: [{ edition: 'corvid', member: CLEO, email: 'cleo@home.example' }],
  UserEmailCheckingScreen: newcomer('corvid'),
  ChangeUserSettingsFormScreen: newcomer('pembly'),
  OnBoardingPageSliderScreen: newcomer('corvid'),
  OnBoardingTeamScreen: [{ edition: 'lottel', member: EVE }],
  OnBoardingTeamMembersScreen: [{ edition: 'lottel', member: EVE }],
  OnBoardingTeamRankingScreen: [{ edition: 'lottel', member: EVE }],
  OnBoardingTeamLottelScreen: [{ edition: 'lottel', member: EVE }],
  OnBoardingNewsletterScreen: newcomer('fennrow'),
  OnBoardingCustomNewslettersScreen: newcomer('pembly'),
  OnBoardingHealthScreen: newcomer('marvo'),
  OnBoardingAndroidTrackerScreen: newcomer('marvo'),
  OnBoardingConnectAppsScreen: newcomer('fennrow'),
}

export const sampleScreens = Object.entries(samples).flatMap(([key, ways]) =>
  ways.map(sample => ({
    member: ANN,
    ...sample,
    key: key as ScreenKey,
    title: sample.name ? `${key}, ${sample.name}` : key,
  })),
)

export type SampleScreen = (typeof sampleScreens)[number]
