import { ScreenNames } from '@/config/routes'
import { defineScreen, type ScreenProps } from '@/shell/navigation'
import { PausedExperience } from './PausedExperience'

const Screen = ({ navigation }: ScreenProps<typeof ScreenNames.PAUSED_EXPERIENCE>) => (
  <PausedExperience onClose={() => navigation.popTo(ScreenNames.LOGIN_SIGNUP)} />
)

export const PausedExperienceScreen = defineScreen(ScreenNames.PAUSED_EXPERIENCE, Screen)
