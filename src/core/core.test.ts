import * as core from '.'

test('gives the very objects that the rest of the application uses', () => {
  const { activitiesApi, appsApi } = require('@/engine/api')
  expect(core.ActivitiesApi).toBe(activitiesApi)
  expect(core.AppsApi).toBe(appsApi)
  expect(core.i18n).toBe(require('@/i18n').i18n)
  expect(core.MixpanelService).toBe(require('@/tracking').MixpanelService)
})
