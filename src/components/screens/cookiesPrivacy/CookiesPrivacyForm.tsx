import { useState } from 'react'
import { ActivityIndicator, View } from 'react-native'
import { dayjs } from '@/config/dates'
import { useTheme } from '@/theme'
import type { StoredConsent } from '@/tracking'
import type { ConsentCategory, ConsentTracker } from './categories'
import { CategoryRow } from './CategoryRow'
import { Button, ButtonsContainer, GDPRCompliantContainer } from './formParts'

/** The member's answer, as the phone keeps it. */
export type CookiesPrivacyRecord = Required<StoredConsent>

interface CookiesPrivacyFormProps {
  /** Read when the form mounts. A later list changes nothing. */
  cookies: ConsentCategory[]
  onSubmit: (answer: CookiesPrivacyRecord) => void
  t: (key: string) => string
  isMobile?: boolean
  isLoading?: boolean
}

/** Lists the trackers that may run, and passes the member's choice to `onSubmit`. */
export const CookiesPrivacyForm = ({
  cookies,
  isLoading = false,
  isMobile = true,
  onSubmit,
  t,
}: CookiesPrivacyFormProps) => {
  const { colors } = useTheme()
  const [categories, setCategories] = useState(cookies)
  const [expanded, setExpanded] = useState<string>()

  const asked = categories.filter(({ isRequired }) => !isRequired).flatMap(each => each.elements)
  const isOn = ({ isChecked }: ConsentTracker) => Boolean(isChecked)
  const isUniform = asked.every(isOn) || !asked.some(isOn)

  const submit = (answerTo: (tracker: ConsentTracker) => boolean) =>
    onSubmit({
      validationDate: dayjs().unix(),
      cookies: Object.fromEntries(asked.map(tracker => [tracker.id, answerTo(tracker)])),
    })

  return (
    <View>
      {categories.map(category => (
        <CategoryRow
          key={category.id}
          category={category}
          isExpanded={category.id === expanded}
          onChange={changed =>
            setCategories(all => all.map(each => (each.id === changed.id ? changed : each)))
          }
          onPress={() => setExpanded(category.id === expanded ? undefined : category.id)}
          t={t}
        />
      ))}
      <ButtonsContainer isMobile={isMobile}>
        {isLoading ? (
          <ActivityIndicator color={colors.primary} />
        ) : (
          <>
            <Button title={t('ds-cookies_privacy.refuseAll')} onPress={() => submit(() => false)} />
            {isUniform ? (
              <Button
                title={t('ds-cookies_privacy.acceptAll')}
                onPress={() => submit(() => true)}
              />
            ) : (
              <Button title={t('ds-cookies_privacy.confirm')} onPress={() => submit(isOn)} />
            )}
          </>
        )}
      </ButtonsContainer>
      <GDPRCompliantContainer />
    </View>
  )
}
