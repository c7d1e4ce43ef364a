import { useEffect, useMemo, useState } from 'react'
import { ScreenNames } from '@/config/routes'
import { restart } from '@/device/restart'
import { waitForMembershipSaves } from '@/engine/api'
import { RichText } from '@/shell/kit/RichText/RichText'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer, ScreenScrollViewContainer } from '@/shell/ui'
import { openInAppBrowser } from '@/shell/webPages'
import {
  compose,
  createInjector,
  getAppToken,
  getClientFeaturesCookiesPrivacy,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { makeStyles, textOn } from '@/theme'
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

const wrap = compose(injectConsent, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.COOKIES_PRIVACY>

/**
 * Asks which trackers may run. Members whose earlier answer is still valid can go back without a
 * new one.
 */
const Screen = ({
  exists,
  hasAttribution,
  navigation,
  offeredTrackers,
  saveConsent: save,
  t,
}: Props) => {
  const styles = useStyles()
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
        await waitForMembershipSaves()
        // If the member has left this screen, a restart would end whatever they have begun since.
        // The next start applies the answer then.
        if (navigation.isFocused()) return await restart({ isFresh: true })
      }
    } catch (error) {
      console.error('Error on cookies configuration', error)
    }
    setIsBusy(false)
  }

  const description = 'ds-cookies_privacy.description'
  const linked = `${description}-withLink`
  return (
    <ScreenContainer>
      <ScreenHeader
        title={t(isRenewal ? 'ds-cookies_privacy.title2' : 'ds-cookies_privacy.title')}
        withBack={isRenewal && !getHasCookiesPrivacyExpired(stored ?? {})}
      />
      <ScreenScrollViewContainer contentContainerStyle={styles.content}>
        <RichText
          text={t(exists(linked) ? linked : description)}
          spans={[
            {
              text: t('ds-cookies_privacy.description-textLink'),
              style: styles.link,
              onPress: () =>
                openInAppBrowser({ url: t('ds-settings.cookies_privacy.subtitleLink') }).catch(
                  reportError,
                ),
            },
          ]}
          style={styles.description}
        />
        {stored && (
          <CookiesPrivacyForm cookies={categories} isLoading={isBusy} onSubmit={submit} t={t} />
        )}
      </ScreenScrollViewContainer>
    </ScreenContainer>
  )
}

/**
 * Reads the stored consent once. If it cannot be read, it counts as none, and the next answer
 * replaces it.
 */
const useStoredConsent = () => {
  const [consent, setConsent] = useState<StoredConsent>()
  useEffect(() => {
    getCookiesFromStorage().then((stored = {}) => setConsent(stored))
  }, [])
  return consent
}

const useStyles = makeStyles(({ colors, fontBody2, fontBold, fontColor }) => ({
  content: { padding: 20, gap: 16 },
  description: { ...fontBody2, color: fontColor.primary },
  link: {
    ...fontBold,
    color: textOn(colors.white, colors.primary),
    textDecorationLine: 'underline',
  },
}))

export const CookiesPrivacyScreen = defineScreen(ScreenNames.COOKIES_PRIVACY, wrap(Screen))
