import { DrawingExample, Example, Shelf, type GallerySection } from '@/utils/gallery'
import { OnboardingDefaultLogo } from './OnboardingDefaultLogo'
import { OnboardingHeader } from './OnboardingHeader'
import { OnboardingLogo } from './OnboardingLogo'
import { useTheme } from '@/theme'

const logo = require('@/design-system/vek-ui/src/components/ListEmptyComponent/img/challenges.png')

const Headers = () => {
  const { colors } = useTheme()
  return (
    <Shelf>
      <Example name="The edition's logo" width={342}>
        <OnboardingHeader logo={<OnboardingLogo />} title="landing.slide.challenge" />
      </Example>
      <Example name="Own logo, no way past it" width={342}>
        <OnboardingHeader
          logo={<OnboardingLogo specificLogo={logo} hasLargeLogoImage />}
          title="landing.slide.challenge"
          titleColor={colors.primary}
          hasSkipButton={false}
        />
      </Example>
      <DrawingExample name="OnboardingDefaultLogo">
        <OnboardingDefaultLogo color={colors.primary} />
      </DrawingExample>
    </Shelf>
  )
}

export const sections: GallerySection[] = [{ name: 'Onboarding header', render: () => <Headers /> }]
