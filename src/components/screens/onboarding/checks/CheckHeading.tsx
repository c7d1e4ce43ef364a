import { OnboardingHeader } from '@/shell/kit/OnboardingHeader/OnboardingHeader'
import { OnboardingLogo } from '@/shell/kit/OnboardingHeader/OnboardingLogo'
import { RegularTitle } from '@/shell/ui'

/** The logo and the question of both screens that check an e-mail address. */
export const CheckHeading = ({ title }: { title: string }) => (
  <>
    <OnboardingHeader hasSkipButton={false} logo={<OnboardingLogo hasLargeLogoImage />} />
    <RegularTitle role="heading" size={25} style={style}>
      {title}
    </RegularTitle>
  </>
)

const style = { fontWeight: '500', marginHorizontal: 24 } as const
