import { fieldSelectors } from '../../shared/selectors'
import type { UserInfoState } from './reducer'

interface State {
  user: { info: UserInfoState }
}

export const userInfoSelectors = {
  ...fieldSelectors((state: State) => state.user.info.loadUserInfo, {
    loadUserInfoSelector: 'userInfo',
    loadUserInfoIsLoadingSelector: 'isLoading',
    loadUserInfoErrorSelector: 'error',
  }),
  loadUserInfoGroupSelector: ({ user }: State) => {
    const { userInfo } = user.info.loadUserInfo
    return userInfo && userInfo.groups?.[0]
  },
  ...fieldSelectors((state: State) => state.user.info.editUserInfo, {
    editedUserInfoIdSelector: 'editedUserId',
    editUserInfoIsLoadingSelector: 'isLoading',
    editUserInfoErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.info.editUserClient, {
    editUserClientSuccessSelector: 'success',
    editUserClientIsLoadingSelector: 'isLoading',
    editUserClientErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.info.deleteUserInfoGroup, {
    deletedUserInfoGroupIdSelector: 'deletedUserGroupId',
    deleteUserInfoGroupIsLoadingSelector: 'isLoading',
    deleteUserInfoGroupErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.info.deleteUserInfoClient, {
    deletedUserInfoClientIdSelector: 'deletedUserClientId',
    deleteUserInfoClientIsLoadingSelector: 'isLoading',
    deleteUserInfoClientErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.user.info.deleteUser, {
    deletedUserIdSelector: 'deletedUserId',
    deleteUserIsLoadingSelector: 'isLoading',
    deleteUserErrorSelector: 'error',
  }),
}
