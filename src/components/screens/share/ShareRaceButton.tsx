import { useNavigation } from '@react-navigation/native'
import { memo, useEffect, useRef, useState } from 'react'
import { RaceButtonContainer } from '@/components/screens/tabs/challenges'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { withAppContext } from '@/shell/contexts'
import { useOpenScreen } from '@/shell/navigation'
import { loadLaterTasks } from '@/shell/screenRegistry/laterChunk'
import { followSession, showSnackBar, useQelStore } from '@/state'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { ShareImagesButton } from './ShareImagesButton'

interface ShareRaceButtonProps {
  challengeId: string
  /** The place of the button, for analytics. */
  entryPoint: string
  buttonColor?: string
  textColor?: string
  horizontalLogo?: string
  horizontalWhiteLogo?: string
}

/** Cancels the preparation that is running, whichever button has started it. */
let endPreparation: (() => void) | undefined

const Button = ({
  buttonColor,
  challengeId,
  entryPoint,
  horizontalLogo,
  horizontalWhiteLogo,
  textColor,
}: ShareRaceButtonProps) => {
  const t = useTranslation()
  const store = useQelStore()
  const navigation = useNavigation()
  const openScreen = useOpenScreen()
  const [isLoading, setIsLoading] = useState(false)
  const endOwn = useRef<() => void>(undefined)
  useEffect(() => () => endOwn.current?.(), [challengeId])

  const share = async () => {
    endPreparation?.()
    const isSameSession = followSession()
    let hasEnded = false
    const end = () => {
      if (hasEnded) return
      hasEnded = true
      stopListening()
      setIsLoading(false)
    }
    const stopListening = navigation.addListener('blur', end)
    endPreparation = endOwn.current = end
    setIsLoading(true)

    // The feed renders this button at every start, so the code for a press is in the chunk of the
    // later screens.
    const params = await loadLaterTasks()
      .then(tasks =>
        tasks.prepareRaceShare(store, { challengeId, horizontalLogo, horizontalWhiteLogo }),
      )
      .catch((error: unknown) => console.error('Error on share preparation', error))
    const isWanted = !hasEnded && isSameSession()
    end()
    if (!isWanted) return
    if (!params) return store.dispatch(showSnackBar({ title: t('global.error'), type: 'error' }))
    MixpanelService.track(mixpanelEvents.SHARING_STARTED, {
      ...params.mixpanelProperties,
      [mixpanelParams.ENTRY_POINT]: entryPoint,
    })
    openScreen(ScreenNames.SHARE_CAROUSEL, params)
  }

  return (
    <RaceButtonContainer>
      <ShareImagesButton
        backgroundColor={buttonColor}
        iconColor={textColor}
        isLoading={isLoading}
        onCustomPress={share}
        textColor={textColor}
        title={t('ds-challenges.race.shareMyRace')}
      />
    </RaceButtonContainer>
  )
}

/** Loads a finisher's result when it is pressed, and opens the carousel with it. */
export const ShareRaceButton = withAppContext(memo(Button))
