import { getAndroidStoreId, getAppStoreId } from '@/config/build'

/** The application's ids in both stores, as the rating dialogue takes them. */
export const rateAppIds = () => ({
  AppleAppID: getAppStoreId(),
  GooglePackageName: getAndroidStoreId(),
})
