import { showAddress } from '@/device/pageAddress'
import { areCredentialsFit } from '@/utils/credentials'
import { filterNavigatorScreensFromUser, getNavigator } from '../navigation'
import { convertLegacyScreenPath } from './convertLegacyScreenPath'
import { getLinkFate, type LinkFate, type Visitor } from './getLinkFate'
import { getLinkParams, withoutToken } from './linkText'
import {
  getStateOfLink,
  navigateWithDeeplink,
  type LinkState,
  type Navigation,
} from './navigateWithDeeplink'
import { getRouteOfNode } from './treeSearch'

export interface Credentials {
  id: string
  token: string
}

interface LinkDeskOptions {
  getVisitor: () => Visitor
  navigation: Navigation
  /** Whether a link from the web login is expected. The call also ends the wait for it. */
  takePendingWebLogin: () => boolean
  signIn: (credentials: Credentials) => void
}

/**
 * Handles every link into the application: opens it, holds it until the member may see its screen,
 * or drops it. Links that arrive before the navigation is ready wait for it.
 */
export const createLinkDesk = ({
  getVisitor,
  navigation,
  signIn,
  takePendingWebLogin,
}: LinkDeskOptions) => {
  let waiting: string[] = []
  let held: string | undefined
  /** The first link that was opened before it was known whether the cookie consent is due. */
  let openedTooEarly: string | undefined

  const convert = (link: string) => {
    const { hasGroupRestriction, user } = getVisitor()
    return convertLegacyScreenPath(withoutToken(link), user, hasGroupRestriction)
  }

  const handle = (link: string) => {
    const credentials = getCredentialsOf(link)
    if (credentials && (takePendingWebLogin() || !getVisitor().user._id)) {
      signIn(credentials)
      return
    }
    const converted = convert(link)
    const fate = getLinkFate(converted, getVisitor())
    if (fate === 'open' && navigateWithDeeplink(converted, navigation)) noteOpening(converted)
    else settle(converted, fate)
  }

  const noteOpening = (link: string) => {
    if (getVisitor().isConsentDue === null) openedTooEarly ??= link
  }

  const settle = (link: string, fate: LinkFate) => {
    // A link that may open, but whose screen is not mounted yet, opens after the next change of the
    // navigation.
    if (fate === 'hold' || fate === 'open') held ??= link
    if (fate === 'drop') console.warn(`No screen for the link ${link.split('?')[0]}`)
  }

  const getNodes = () => {
    const { hasGroupRestriction, user } = getVisitor()
    return filterNavigatorScreensFromUser(getNavigator().screens ?? [], user, hasGroupRestriction)
  }

  /** Returns the routes that the member sees without any link. */
  const getFirstRoutes = () => {
    const [first] = getNodes()
    const name = first && getRouteOfNode(first)
    return name ? [{ name }] : []
  }

  const getState = (link: string): LinkState | undefined => {
    const isOpen = getLinkFate(link, getVisitor()) === 'open'
    const state = isOpen ? getStateOfLink(link, getNodes()) : undefined
    const first = getFirstRoutes()
    if (!state || state.routes[0]?.name === first[0]?.name) return state
    // The first route below the link's screen gives it a way back.
    return { routes: [...first, ...state.routes] }
  }

  return {
    /** Handles a link that arrives while the application is running. */
    receive(link: string) {
      if (navigation.isReady()) handle(link)
      else waiting.push(link)
    },

    /**
     * Returns the initial navigation state for a link, or `undefined` if the member may not see its
     * screen.
     */
    getState,

    /**
     * Handles the link that has launched the application, and returns the initial navigation state.
     */
    launch(link: string): LinkState {
      const converted = convert(link)
      showAddress(converted)
      const state = getState(converted)
      if (state) noteOpening(converted)
      else settle(converted, getLinkFate(converted, getVisitor()))
      return state ?? { routes: getFirstRoutes() }
    },

    /**
     * Opens the links that wait. To be called when the navigation is ready, and after each of its
     * changes.
     */
    catchUp() {
      const { isConsentDue } = getVisitor()
      if (isConsentDue) held ??= openedTooEarly
      if (isConsentDue !== null) openedTooEarly = undefined
      const links = [held, ...waiting].filter(link => link !== undefined)
      held = undefined
      waiting = []
      links.forEach(handle)
    },
  }
}

const getCredentialsOf = (link: string): Credentials | undefined => {
  const { _id, id = _id, token } = getLinkParams(link)
  const credentials = { id, token }
  return areCredentialsFit(credentials) ? credentials : undefined
}
