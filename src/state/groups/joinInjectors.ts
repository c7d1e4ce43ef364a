import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import * as joining from './joining'
import { saveGroupRegistrationInfos, validateCode, validateLicense } from './lookups'
import { getIsSignup, getRegistrationGroupCode, getUserRootGroup } from './selectors'

export const injectValidateTeam = createInjector({ actions: { validateCode, validateLicense } })

export const joinGroup = createInjector({ actions: { joinGroup: joining.joinGroup } })

export const injectGroupRegistrationInfos = createInjector({
  state: (state: RootState) => ({
    registeredGroup: getUserRootGroup(state),
    code: getRegistrationGroupCode(state),
    isSignup: getIsSignup(state),
  }),
  actions: { saveGroupRegistrationInfos },
})
