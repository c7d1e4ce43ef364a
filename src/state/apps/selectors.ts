import type { RootState } from '../getQelStore'

type State = Pick<RootState, 'apps'>

/** The connections have been loaded once. */
export const isInit = ({ apps }: State) => apps.init
export const getUserApps = ({ apps }: State) => apps.connected
