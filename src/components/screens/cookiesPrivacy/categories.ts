export interface ConsentTracker {
  /** The tracker's key in the member's answer. */
  id: string
  /** Translation keys. */
  title: string
  description: string
  isRequired: boolean
  /** `undefined` until the member has answered, which shows as off. */
  isChecked?: boolean
}

export interface ConsentCategory {
  id: string
  /** Translation key. */
  title: string
  isRequired: boolean
  isChecked?: boolean
  elements: ConsentTracker[]
}

const tracker = (id: string, isRequired = false): ConsentTracker => ({
  id,
  title: `ds-cookies_privacy.${id}.title`,
  description: `ds-cookies_privacy.${id}.description`,
  isRequired,
})

/** Everything that the application may ask about, in the order in which it does. */
export const cookiesPrivacyCategories: readonly ConsentCategory[] = [
  {
    id: 'general',
    title: 'ds-cookies_privacy.general.title',
    isRequired: true,
    elements: [tracker('algolia', true), tracker('stripe', true)],
  },
  {
    id: 'analyse',
    title: 'ds-cookies_privacy.analyse.title',
    isRequired: false,
    elements: [tracker('mixpanel')],
  },
  {
    id: 'marketing',
    title: 'ds-cookies_privacy.marketing.title',
    isRequired: false,
    elements: [tracker('braze'), tracker('adjust')],
  },
]

interface Offer {
  /** The member's earlier choice for each tracker, if there is one. */
  answer?: Partial<Record<string, boolean>>
  /** Which trackers the client offers; one without a flag is offered. */
  offered: Partial<Record<string, boolean>>
  hasAttribution: boolean
}

/** Returns the categories that this client asks about, with the switches set to the earlier answer. */
export const getCategories = ({ answer, hasAttribution, offered }: Offer): ConsentCategory[] => {
  const isOffered = ({ id, isRequired }: ConsentTracker) =>
    isRequired || (id === 'adjust' ? hasAttribution : (offered[id] ?? offered[id] === undefined))
  return cookiesPrivacyCategories.flatMap(category => {
    const elements = category.elements.filter(isOffered).map(element => ({
      ...element,
      isChecked: answer && answer[element.id] === true,
    }))
    const isChecked = category.isRequired || elements.every(element => element.isChecked)
    return elements.length > 0 ? [{ ...category, elements, isChecked }] : []
  })
}
