import type { Client } from '@/engine/utils/records'

import { editionClients, withMenu } from './editionClients'
import { byId, groupColors, idOf, type Sample } from './sample'

export const createClients = (sample: Sample) => {
  const demo = demoClient(sample)
  return byId([
    demo,
    plainClient(demo),
    closedClient(demo, sample),
    // Two editions share this client, and ostrel has no screen for changing the team.
    clientWithoutForm(withMenu(demo, { without: ['ChangeGroup'] })),
    ...editionClients(demo),
  ])
}

const demoClient = (sample: Sample): Client => ({
  _id: idOf('c', 1),
  url: 'https://demo.example',
  display: { name: 'Demo', zendeskId: '1', customSplashscreenUrl: null },
  crm: { adjust: { appToken: 'demo' } },
  supportedLanguages: { defaultLanguage: 'en', available: ['en', 'fr'] },
  supportedMeasurementSystems: {
    defaultMeasurementSystem: 'metric',
    available: ['metric', 'imperial'],
  },
  activitiesType: ['Walking', 'Running', 'Cycling', 'Swimming', 'Workout'],
  vandrelActivitiesType: ['Running', 'Cycling', 'Swimming', 'Workout'],
  supportedApps: {
    apps: [
      {
        name: 'trackerone',
        display: { label: 'Tracker One', priority: 1, sports: ['Running'] },
        pairing: { type: 'oauth' },
      },
      {
        name: 'trackertwo',
        display: { label: 'Tracker Two', priority: 3, sports: ['Cycling'] },
        pairing: { type: 'oauth' },
      },
      {
        name: 'vandrel',
        display: { label: 'Steps', priority: 2, sports: ['Walking'] },
        pairing: { type: 'client' },
      },
    ],
    unsupportedApps: [
      { name: 'oldwatch', display: { label: 'Old Watch', priority: 3 } },
      { name: 'newring', display: { label: 'New Ring', priority: 1 } },
    ],
    suggestedFallbackApp: {
      ios: { name: 'apple', display: { label: 'Health' } },
      default: { name: 'trackerone', display: { label: 'Tracker One' } },
    },
  },
  features: {
    context: { groupRestriction: false },
    beginnerChallenge: { isEnabled: true, challengeId: idOf('d', 20) },
    teamInteraction: { isEnabled: true },
    teamChallenges: { availableColors: groupColors },
    rewardConfig: { categories: ['gear', 'race'], activatedAt: sample.daysAgo(3) },
    cookiesPrivacy: { app: {}, allowedTrackers: {} },
    notificationsConfig: {
      push: ['activity', 'challenges', 'news', 'teamMessage'],
      email: ['challenges', 'monthlyCalculation', 'newsletter', 'partners'],
    },
    ageCategories: { categories: 'KESSAT', categoriesName: 'ageCategory' },
    raceChallenge: {
      registrationConfig: {
        gender: 'user.gender',
        birthday: 'user.birthday',
        country: 'user.locations.country',
      },
      rankingUserInformation: {
        ageCategories: true,
        group: true,
        country: true,
        targetUserGroup: false,
      },
    },
    manualActivity: { running: distanceUpTo(100), cycling: distanceUpTo(300) },
    leaderboard: {
      restrictions: { isGroupRequired: false },
      display: { isFiltersDisplayed: true },
      sport: { default: 'All', All: true, Running: true, Walking: true, Swimming: true },
      sportCategory: { runningCategory: true },
      grouping: {
        default: 'groupsTopParent',
        groupsTopParent: true,
        groupsChildren: true,
        users: true,
        allUsers: true,
      },
      period: { default: 'month', week: true, month: true, year: true, lastWeek: true },
      sort: { default: 'points', points: true, distance: true, steps: true, activitiesCount: true },
      calculationMethod: { default: 'total', total: true, PerMembersCount: true },
      specificOptions: {
        rankingWithinChallenge: {
          grouping: { default: 'groupsChildren', groupsChildren: true, users: true },
          // The challenge itself fixes the sport and the period of its ranking.
          sport: { default: 'All', All: true },
          sportCategory: {},
          period: { default: 'none', none: true },
        },
      },
    },
    userMetaForm: {
      dropdowns: [
        {
          id: 'office',
          placeholder: 'form.office',
          options: [
            { label: 'form.lyon', value: 'LYS' },
            { label: 'form.leeds', value: 'LBA' },
          ],
        },
      ],
    },
    app: {
      contexts: {},
      moreFeatures: [
        {
          title: 'more.myAccount',
          features: [
            {
              type: 'Settings',
              params: {
                features: [
                  { type: 'Languages' },
                  { type: 'Unities' },
                  { type: 'Appearance' },
                  { type: 'CookiesPrivacy' },
                  { type: 'PushNotifications' },
                  { type: 'MailNotifications' },
                  { type: 'Privacy' },
                  { type: 'ActivitiesPushNotification' },
                  { type: 'TeamPushNotification' },
                  { type: 'CountryStore' },
                ],
              },
            },
            { type: 'Help', isAvailableSignedOut: true },
            { type: 'Rewards' },
            { type: 'ConnectApps' },
            { type: 'StepTracker' },
            { type: 'ChangeGroup' },
          ],
        },
        {
          title: 'more.discover',
          features: [
            { type: 'Leaderboard' },
            { type: 'MyClub' },
            { type: 'RateApp' },
            { type: 'Shop', params: { link: 'more.needhelp.link' } },
            { type: 'PaperMagazine', params: { link: 'more.needhelp.link' } },
            { type: 'FennrowClub', params: { link: 'more.needhelp.link' } },
            {
              type: 'ExternalLink',
              params: {
                title: 'more.coachingVideo.title',
                link: 'more.needhelp.link',
                iconName: 'play',
              },
            },
            {
              type: 'ExternalLink',
              params: {
                title: 'more.pastChallenges',
                screen: 'challengesFinishedScreen',
                iconUrl: sample.picture('icons/past-challenges.png'),
                mixpanelParam: 'Past challenges',
              },
            },
            {
              type: 'ExternalLink',
              params: {
                title: 'more.website.title',
                link: 'more.website.link',
                isExternalLink: true,
                iconName: 'globe',
                iconColor: '#2196F3',
              },
            },
            // An entry type of a later version of the application, which this version has to skip.
            { type: 'Podcasts' },
            { type: 'OnBoardingClub' },
            // Last in the list, since only marvo has a team feed among the editions that share this
            // client.
            { type: 'TeamFeed' },
          ],
        },
      ],
    },
  },
})

/** What the form for an activity by hand asks about a sport. */
const distanceUpTo = (max: number) => ({
  withDistance: true,
  withClimb: true,
  withDuration: true,
  distanceRange: { min: 1, max, step: 1, unit: 'km' },
  climbRange: { min: 0, max: 3000, step: 50, unit: 'm' },
  durationRange: { min: 5, max: 600, step: 5, unit: 'min' },
})

/** A client that has left out whatever can be left out. */
const plainClient = (demo: Client): Client => {
  const { crm: _crm, ...record } = demo
  const {
    leaderboard: _1,
    userMetaForm: _2,
    beginnerChallenge: _3,
    teamInteraction: _4,
    manualActivity: _5,
    ...features
  } = demo.features ?? {}
  return {
    ...record,
    _id: idOf('c', 2),
    url: 'https://plain.example',
    display: { ...demo.display, name: 'Plain' },
    features: {
      ...features,
      app: {
        contexts: {},
        moreFeatures: [
          {
            title: 'more.general',
            features: [{ type: 'Settings' }, { type: 'Help' }, { type: 'CountryStore' }],
          },
        ],
      },
    },
  }
}

/** A client for the people of one company, with its own look. */
const closedClient = (demo: Client, sample: Sample): Client => ({
  ...demo,
  _id: idOf('c', 3),
  url: 'https://closed.example',
  display: {
    ...demo.display,
    name: 'Closed',
    customSplashscreenUrl: sample.picture('splash/closed.png'),
  },
  features: {
    ...demo.features,
    context: { groupRestriction: true },
    cookiesPrivacy: { app: { braze: false }, allowedTrackers: {} },
    app: {
      ...demo.features?.app,
      contexts: {
        AppContext: { titleImage: sample.picture('logos/closed.png') },
        DashboardContext: { statsItems: ['Steps'] },
      },
    },
  },
})

/** For editions with a `userMetaForm` of their own, which the dropdowns of a client would hide. */
const clientWithoutForm = (demo: Client): Client => {
  const { userMetaForm: _, ...features } = demo.features ?? {}
  // The editions of this client choose no figures for the home tab themselves.
  const contexts = { DashboardContext: { statsItems: ['Points', 'Rankings'] } }
  return {
    ...demo,
    _id: idOf('c', 4),
    url: 'https://sites.example',
    features: { ...features, app: { ...features.app, contexts } },
  }
}
