import { fireEvent, render, screen } from '@testing-library/react-native'
import { getCategories } from './categories'
import { CookiesPrivacyForm } from './CookiesPrivacyForm'

const cookies = getCategories({ offered: {}, hasAttribution: true })

const open = () => {
  const onSubmit = jest.fn()
  render(<CookiesPrivacyForm cookies={cookies} onSubmit={onSubmit} t={key => key} />)
  return onSubmit
}
const name = (part: string) => `ds-cookies_privacy.${part}`
const set = (part: string, isOn: boolean) =>
  fireEvent(screen.getByLabelText(name(`${part}.title`)), 'valueChange', isOn)
const press = (part: string) => fireEvent.press(screen.getByText(name(part)))
const answers = (onSubmit: jest.Mock) => onSubmit.mock.calls.map(([{ cookies }]) => cookies)

const none = { mixpanel: false, braze: false, adjust: false }
const all = { mixpanel: true, braze: true, adjust: true }

test('all can be accepted or refused at once, whatever the switches show', () => {
  const onSubmit = open()
  press('acceptAll')
  set('analyse', true)
  press('refuseAll')
  expect(answers(onSubmit)).toEqual([all, none])
  expect(onSubmit.mock.calls[0][0].validationDate).toBeCloseTo(Date.now() / 1000, -1)
})

test('a single choice is confirmed, with a refusal for what was never touched', () => {
  const onSubmit = open()
  press('marketing.title')
  set('braze', true)
  expect(screen.getByLabelText(name('marketing.title')).props.value).toBe(false)
  press('confirm')
  set('adjust', true)
  expect(screen.getByLabelText(name('marketing.title')).props.value).toBe(true)
  set('marketing', false)
  expect(screen.getByLabelText(name('braze.title')).props.value).toBe(false)
  set('marketing', true)
  set('analyse', true)
  press('acceptAll')
  expect(answers(onSubmit)).toEqual([{ ...none, braze: true }, all])
  expect(cookies[2]?.elements[0]).not.toHaveProperty('isChecked', true)
})

test('one category is open at a time', () => {
  open()
  press('general.title')
  press('analyse.title')
  expect(screen.queryByText(name('stripe.title'))).toBeNull()
  expect(screen.getByText(name('mixpanel.title'))).toBeTruthy()
  press('analyse.title')
  expect(screen.queryByText(name('mixpanel.title'))).toBeNull()
})
