import { Image } from 'react-native'
import { toImageSource, withLoginContext } from '@/shell/contexts'
import type { InputsOf } from '@/state'

type AppLogoHeaderProps = Pick<InputsOf<typeof withLoginContext>, 'appLogo'>

const Header = ({ appLogo }: AppLogoHeaderProps) => (
  <Image
    source={toImageSource(appLogo)}
    resizeMode="contain"
    style={{ alignSelf: 'center', width: '80%', height: 100 }}
  />
)

/** The edition's logo at the top of the screens on which somebody signs in or joins. */
export const AppLogoHeader = withLoginContext(Header)
