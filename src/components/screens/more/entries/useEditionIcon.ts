import { useContext } from 'react'
import { getContextIcon } from '@/design-system/vek-ui/feed'
import { AppContext } from '@/shell/contexts'

/** The edition's own drawing of that type, where it has one. */
export const useEditionIcon = (set: 'contextIcons' | 'moreContextIcons', type?: string) =>
  getContextIcon({ contextIcons: useContext(AppContext)?.[set], type })
