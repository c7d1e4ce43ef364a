import { fieldSelectors } from '../../shared/selectors'
import type { UserCoreState } from './reducer'

interface State {
  user: { core: UserCoreState }
}

export const userCoreSelectors = fieldSelectors(
  (state: State) => state.user.core.uploadProfilePicture,
  {
    profilePictureHasBeenUploadedSelector: 'hasBeenUploaded',
    uploadProfilePictureIsLoadingSelector: 'isLoading',
    uploadProfilePictureErrorSelector: 'error',
  },
)
