import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { getBuildValue } from '@/config/build'
import { getAppLanguage } from '@/i18n'
import { getConnectedUser, type RootState } from '@/state'
import { getCredentials, type StoredCredentials } from '@/utils/credentials'

interface WebPageRequest {
  path?: string
  /** Opens the page signed in. */
  connect?: boolean
  clientIdStore?: string | null
  /** `path` is a whole address already. */
  absolute?: boolean
}

/**
 * The address of a page of the member's account; nothing until the credentials are read. It holds the
 * member's token: keep it out of routes, logs and reports.
 */
export const useWebviewUrl = ({ absolute, clientIdStore, connect, path }: WebPageRequest) => {
  const language = useSelector(getAppLanguage)
  const credentials = useCredentials(Boolean(path))
  const webApplication = getBuildValue('WEBVIEW_URL')
  if (!path) return webApplication
  if (!credentials) return undefined
  if (!connect) return absolute ? path : `${webApplication}/${path}`

  const { id, token } = credentials
  if (!token || !id || !clientIdStore) return webApplication
  const query = `authorization=${token}&user-id=${id}&client-id=${clientIdStore}&webview=1&language=${language}`
  return `${getBuildValue('KELMO_URL')}/${path}?${query}`
}

const useCredentials = (isWanted: boolean) => {
  // A caller may outlast a member.
  const member = useSelector((state: RootState) => getConnectedUser(state)._id)
  const [read, setRead] = useState<{ member?: string; credentials?: StoredCredentials }>()
  useEffect(() => {
    if (!isWanted) return
    let isCurrent = true
    getCredentials().then(
      credentials => isCurrent && setRead({ member, credentials }),
      error => console.error('getCredentialsError', error),
    )
    return () => {
      isCurrent = false
    }
  }, [isWanted, member])
  return read?.member === member ? read?.credentials : undefined
}
