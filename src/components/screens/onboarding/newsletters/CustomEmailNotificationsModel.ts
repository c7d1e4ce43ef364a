import { useContext, useState } from 'react'
import { useTranslation } from '@/i18n'
import { OnboardingContext } from '@/shell/contexts'
import { useQelStore } from '@/state'
import { saveEmailChoices } from './saveEmailChoices'

/** The edition's checkboxes for newsletters, with the member's choices. */
export const CustomEmailNotificationsModel = () => {
  const { emailNotifications, ...page } =
    useContext(OnboardingContext)?.customEmailNotifications ?? {}
  const store = useQelStore()
  const t = useTranslation()
  const [boxes, setBoxes] = useState(() =>
    (emailNotifications ?? []).map(({ defaultValue, label, marginTop, type }) => ({
      isChecked: defaultValue ? t(defaultValue) === 'true' : false,
      label: t(label),
      marginTop,
      type,
    })),
  )
  return {
    ...page,
    displayedEmailNotifications: boxes,
    onCheckChange: (position: number, isChecked: boolean) =>
      setBoxes(held => held.map((box, at) => (at === position ? { ...box, isChecked } : box))),
    saveEmailNotificationUserChoices: () => {
      // Without checkboxes the member was not asked, so the earlier choices stay.
      if (boxes.length === 0) return
      const choices = Object.fromEntries(boxes.map(({ isChecked, type }) => [type, isChecked]))
      store.dispatch(saveEmailChoices(kind => choices[kind === 'partners' ? kind : 'general']))
    },
  }
}
