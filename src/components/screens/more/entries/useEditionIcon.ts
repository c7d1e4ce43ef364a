import { useContext } from 'react'
import { getContextIcon } from '@/design-system/vek-ui/feed'
import { AppContext } from '@/shell/contexts'

/** Returns the edition's own icon of that type, if it has one. */
export const useEditionIcon = (set: 'contextIcons' | 'moreContextIcons', type?: string) =>
  getContextIcon({ contextIcons: useContext(AppContext)?.[set], type })
