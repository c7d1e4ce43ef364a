import { TeamFeedApi } from '@/engine/api/teamFeed'
import { getConnectedUser, type QelStore } from '@/state'
import { handleFeedError } from './handleFeedError'

const connections = new WeakMap<QelStore, { token: string; opening: Promise<TeamFeedApi> }>()

/**
 * Returns the connection for this token, which all callers share. A failure is shown once, and the
 * next call tries again.
 */
export const openConnection = (store: QelStore, token: string) => {
  const held = connections.get(store)
  if (held?.token === token) return held.opening

  const api = new TeamFeedApi(token)
  const { signOuts } = store.getState()
  const release = () => {
    unsubscribe()
    if (connections.get(store)?.opening === opening) connections.delete(store)
  }
  const unsubscribe = store.subscribe(() => {
    if (store.getState().signOuts === signOuts) return
    api.end()
    release()
  })

  const { name, picture } = getConnectedUser(store.getState())
  // A new picture can still be a file on this phone, which nobody else could see.
  const address = picture?.startsWith('http') ? picture : undefined
  const opening = api.connect({ name, picture: address }).then(() => api)
  opening.catch(error => {
    release()
    handleFeedError(error, 'get-user-info')
  })
  connections.set(store, { token, opening })
  return opening
}
