import { memo, useEffect, useState } from 'react'
import Svg, { Circle, Path, Rect, SvgXml } from 'react-native-svg'

type Flags = Partial<Record<string, string>>

let loadedFlags: Flags | undefined

/** Fills its parent. The set of flags is large, so it is loaded only when the first flag renders. */
export const CountryFlag = memo(function CountryFlag({ country }: { country?: string }) {
  const [flags, setFlags] = useState(loadedFlags)
  // A runner's record may contain a country that is not a text.
  const code = typeof country === 'string' ? country.toUpperCase().replace('-', '_') : ''
  const isNeeded = Boolean(code) && !flags
  useEffect(() => {
    if (!isNeeded) return
    import('country-flag-icons/string/3x2').then(
      set => setFlags((loadedFlags = set as unknown as Flags)),
      // Without a network the neutral flag is shown, and the next flag that mounts tries again.
      () => setFlags({}),
    )
  }, [isNeeded])

  if (isNeeded) return null
  const xml = code && flags?.[code]
  return xml ? <SvgXml height="100%" width="100%" xml={xml} /> : <DefaultFlag />
})

const DefaultFlag = () => (
  <Svg height="100%" testID="flag-Default" viewBox="0 0 24 16" width="100%">
    <Rect fill="#B3BBC9" height={16} width={24} />
    <Circle cx={12} cy={8} fill="none" r={5} stroke="#ffffff" />
    <Path d="M7 8h10M12 3c-3 3-3 7 0 10c3-3 3-7 0-10" fill="none" stroke="#ffffff" />
  </Svg>
)
