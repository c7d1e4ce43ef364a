import { toImageSource, type Picture } from '@/shell/contexts'
import { useTheme } from '@/theme'
import { LogoImage } from './images'
import { OnboardingDefaultLogo } from './OnboardingDefaultLogo'
import { withOnboardingContext } from './withOnboardingContext'

interface OnboardingLogoProps {
  /** Replaces the edition's logo. */
  specificLogo?: Picture
  hasLargeLogoImage?: boolean
  logoImageWidth?: number
  logoImageHeight?: number
  onboardingHeader?: { logoImage?: Picture }
}

const Logo = ({
  specificLogo,
  hasLargeLogoImage,
  logoImageWidth,
  logoImageHeight,
  onboardingHeader,
}: OnboardingLogoProps) => {
  const { colors } = useTheme()
  const source = specificLogo || onboardingHeader?.logoImage
  if (!source) return <OnboardingDefaultLogo color={colors.primary} />
  return (
    <LogoImage
      source={toImageSource(source)}
      resizeMode="contain"
      large={hasLargeLogoImage}
      width={logoImageWidth}
      height={logoImageHeight}
    />
  )
}

/** The logo above the pages of the onboarding. */
export const OnboardingLogo = withOnboardingContext(Logo)
