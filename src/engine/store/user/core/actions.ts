import { request, signal } from '../../shared/actions'
import { creatorsOf, operation, resetsOf } from '../../shared/operations'

export const operations = {
  uploadProfilePicture: operation(
    'QEL_UPLOAD_PROFILE_PICTURE',
    request<{ userId: string; clientId: string; formData: FormData }>,
    signal,
  ),
}

export const userCoreActions = { ...creatorsOf(operations), ...resetsOf(operations) }
