import { combineReducers } from 'redux'

import { freshReducer } from '../../shared/operationReducers'
import { operations } from './actions'

export const userCoreReducer = combineReducers({
  uploadProfilePicture: freshReducer(
    operations.uploadProfilePicture,
    { hasBeenUploaded: false as boolean },
    () => ({ hasBeenUploaded: true }),
  ),
})

export type UserCoreState = ReturnType<typeof userCoreReducer>
