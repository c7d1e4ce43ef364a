import { BaseApi } from './request'

interface Login {
  email: string
  password: string
  clientId: string
  language: string
}

interface Registration {
  firstName: string
  lastName: string
  email: string
  password: string
  client?: object
}

export class AuthApi extends BaseApi {
  login = ({ email, password, clientId, language }: Login) =>
    this.api.post('/login', {
      data: {
        clientId,
        'client-id': clientId,
        email,
        password,
        options: { settings: { language } },
      },
    })
  register = this.endpoint<unknown, Registration>()('POST /users{?client-id=clientId}', {
    body: ['first_name=firstName', 'last_name=lastName', 'email', 'password', 'client'],
  })
}
