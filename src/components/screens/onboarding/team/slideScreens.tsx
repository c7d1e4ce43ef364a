import { ScreenNames } from '@/config/routes'
import type { Picture } from '@/shell/contexts'
import { defineScreen, type ScreenProps } from '@/shell/navigation'
import { compose, injectUser, withTeamContext, type InputsOf, type TeamSettings } from '@/state'
import { generateWEXAUrl } from '@/utils/licencePage'
import { OnBoardingTeamSlide } from './OnBoardingTeamSlide'

const {
  ONBOARDING_TEAM,
  ONBOARDING_TEAM_LOTTEL,
  ONBOARDING_TEAM_MEMBERS,
  ONBOARDING_TEAM_RANKING,
} = ScreenNames

const wrapTeam = compose(injectUser, withTeamContext)

type Entries = InputsOf<typeof withTeamContext>

const Team = ({
  navigation,
  teamContext,
  user,
}: InputsOf<typeof wrapTeam> & ScreenProps<typeof ONBOARDING_TEAM>) => {
  // The page that issues a licence. `undefined` in builds without the signing key.
  const path = generateWEXAUrl({
    firstName: user.first_name ?? '',
    lastName: user.last_name ?? '',
    mail: user.email ?? '',
  })
  return (
    <OnBoardingTeamSlide
      {...slideOf(teamContext)}
      buttonText={teamContext?.button}
      buttonText2={path && teamContext?.button2}
      onPress={() => navigation.navigate(ONBOARDING_TEAM_MEMBERS)}
      onPress2={() =>
        navigation.navigate(ScreenNames.WEBVIEW, { path, connect: false, absolute: true })
      }
      stylesButtonText2={{ marginTop: 16 }}
    />
  )
}

const Members = ({
  membersContext,
  navigation,
}: Entries & ScreenProps<typeof ONBOARDING_TEAM_MEMBERS>) => (
  <OnBoardingTeamSlide
    {...slideOf(membersContext)}
    buttonText="global.button.next"
    onPress={() => navigation.navigate(ONBOARDING_TEAM_RANKING)}
  />
)

const Ranking = ({
  navigation,
  rankingContext,
}: Entries & ScreenProps<typeof ONBOARDING_TEAM_RANKING>) => (
  <OnBoardingTeamSlide
    {...slideOf(rankingContext)}
    buttonText={rankingContext?.button}
    onPress={() => navigation.navigate(ONBOARDING_TEAM_LOTTEL)}
  />
)

const slideOf = (entry: TeamSettings['team']) => ({
  appLogo: false,
  back: true,
  image: entry?.img as Picture | undefined,
  subtitle: entry?.subtitle,
  title: entry?.title,
})

/** The screen has the same route name as its stack, so opening the stack shows it first. */
export const OnBoardingTeamScreen = defineScreen(ONBOARDING_TEAM, wrapTeam(Team))

export const OnBoardingTeamMembersScreen = defineScreen(
  ONBOARDING_TEAM_MEMBERS,
  withTeamContext(Members),
)

export const OnBoardingTeamRankingScreen = defineScreen(
  ONBOARDING_TEAM_RANKING,
  withTeamContext(Ranking),
)
