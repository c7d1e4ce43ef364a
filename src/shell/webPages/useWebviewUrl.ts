import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { getBuildValue } from '@/config/build'
import { getAppLanguage } from '@/i18n'
import { getConnectedUser, type RootState } from '@/state'
import { getCredentials, type StoredCredentials } from '@/utils/credentials'

interface WebPageRequest {
  path?: string
  /** Signs the member in on the page. */
  connect?: boolean
  clientIdStore?: string | null
  /** Whether `path` is already a complete URL. */
  absolute?: boolean
}

/**
 * Returns the URL of a page for the member, `undefined` until the credentials have been read. It
 * can contain the member's token, so keep it out of routes, logs and analytics.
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
  // The component may stay mounted while another member signs in.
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
