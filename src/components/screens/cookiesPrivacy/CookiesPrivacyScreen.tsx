import { useEffect, useMemo, useState } from 'react'
import { ScreenNames } from '@/config/routes'
import { restart } from '@/device/restart'
import { RichText } from '@/shell/kit/RichText/RichText'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { ScreenContainer, ScreenScrollViewContainer } from '@/shell/ui'
import { openInAppBrowser } from '@/shell/webPages'
import {
  createInjector,
  getAppToken,
  getClientFeaturesCookiesPrivacy,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { textOn, withTheme, type Theme } from '@/theme'
import { reportError, type StoredConsent } from '@/tracking'
import { getCookiesFromStorage, getHasCookiesPrivacyExpired } from '@/utils/privacyConsent'
import { getCategories } from './categories'
import { CookiesPrivacyForm, type CookiesPrivacyRecord } from './CookiesPrivacyForm'
import { saveConsent } from './saveConsent'

const injectConsent = createInjector({
  state: (state: RootState) => ({
    hasAttribution: Boolean(getAppToken(state)),
    offeredTrackers: getClientFeaturesCookiesPrivacy(state),
  }),
  actions: { saveConsent },
})

type ScreenProps = InputsOf<typeof injectConsent> & InputsOf<typeof withI18n> & { theme: Theme }

/** Asks which trackers may run. Over an earlier answer it can be left without a new one. */
const Screen = ({
  exists,
  hasAttribution,
  offeredTrackers,
  saveConsent: save,
  t,
  theme,
}: ScreenProps) => {
  const [isBusy, setIsBusy] = useState(false)
  const stored = useStoredConsent()
  const isRenewal = Boolean(stored?.cookies)
  const categories = useMemo(
    () => getCategories({ answer: stored?.cookies, hasAttribution, offered: offeredTrackers }),
    [hasAttribution, offeredTrackers, stored],
  )

  const submit = async (answer: CookiesPrivacyRecord) => {
    setIsBusy(true)
    try {
      await save(answer, { isRenewal })
      if (isRenewal) {
        await restart({ isFresh: true })
        return
      }
    } catch (error) {
      console.error('Error on cookies configuration', error)
    }
    setIsBusy(false)
  }

  const description = 'ds-cookies_privacy.description'
  const linked = `${description}-withLink`
  const { colors, fontBody2, fontBold, fontColor } = theme
  return (
    <ScreenContainer edges={['left', 'right', 'bottom']}>
      <ScreenHeader
        title={t(isRenewal ? 'ds-cookies_privacy.title2' : 'ds-cookies_privacy.title')}
        withBack={isRenewal && !getHasCookiesPrivacyExpired(stored ?? {})}
      />
      <ScreenScrollViewContainer contentContainerStyle={{ padding: 20, gap: 16 }}>
        <RichText
          text={t(exists(linked) ? linked : description)}
          spans={[
            {
              text: t('ds-cookies_privacy.description-textLink'),
              style: [
                fontBold,
                {
                  color: textOn(colors.white, colors.primary),
                  textDecorationLine: 'underline',
                },
              ],
              onPress: () =>
                openInAppBrowser({ url: t('ds-settings.cookies_privacy.subtitleLink') }).catch(
                  reportError,
                ),
            },
          ]}
          style={[fontBody2, { color: fontColor.primary }]}
        />
        {stored && (
          <CookiesPrivacyForm cookies={categories} isLoading={isBusy} onSubmit={submit} t={t} />
        )}
      </ScreenScrollViewContainer>
    </ScreenContainer>
  )
}

/** Read once. An answer that cannot be read counts as none, and the next one replaces it. */
const useStoredConsent = () => {
  const [consent, setConsent] = useState<StoredConsent>()
  useEffect(() => {
    getCookiesFromStorage().then((stored = {}) => setConsent(stored))
  }, [])
  return consent
}

export const CookiesPrivacyScreen = {
  name: ScreenNames.COOKIES_PRIVACY,
  component: injectConsent(withI18n(withTheme(Screen))),
}
