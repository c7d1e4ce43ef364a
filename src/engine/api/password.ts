import { BaseApi } from './request'

export class PasswordApi extends BaseApi {
  forgetPassword = this.endpoint<unknown, { email: string; language: string; clientId: string }>()(
    'POST /password/forget',
    { body: ['email', 'language', 'client=clientId'] },
  )
  resetPassword = this.endpoint<unknown, { password: string; token: string }>()(
    'POST /password/reset',
    { body: ['password', 'token'] },
  )
}
