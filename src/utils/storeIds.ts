import { getAndroidStoreId, getAppStoreId } from '@/config/build'

/** Returns the application's ids in both stores, in the format of the rating dialogue. */
export const rateAppIds = () => ({
  AppleAppID: getAppStoreId(),
  GooglePackageName: getAndroidStoreId(),
})
