import { getBuildValue } from '@/config/build'
import { fetchJson } from '@/device/fetchJson'
import type { User } from '@/engine/utils/records'

interface Message {
  user: Pick<User, '_id' | 'email' | 'name' | 'first_name' | 'last_name'>
  messageBody: string
  /** The client's number at the help desk. */
  zendeskId?: string
  subject: string
}

/** Opens a request at the help desk. Rejects when it is refused. */
export const postZendeskMessage = ({ user, messageBody, zendeskId, subject }: Message) => {
  const [userId, firstName, lastName, clientNumber] = getFieldIds()
  const request = {
    requester: { email: user.email, name: user.name },
    custom_fields: [
      { id: userId, value: user._id },
      { id: firstName, value: user.first_name },
      { id: lastName, value: user.last_name },
      { id: clientNumber, value: zendeskId || undefined },
    ],
    subject,
    comment: { body: messageBody },
  }
  return fetchJson<{ request?: { id: number } }>(
    `${getBuildValue('HELPDESK_URL')}/api/v2/requests.json`,
    {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      data: { request },
    },
  )
}

/**
 * Returns the ids of the help desk's custom fields, in the order in which `postZendeskMessage`
 * reads them.
 */
const getFieldIds = () => (getBuildValue('HELPDESK_FIELDS') ?? '').split(',')
