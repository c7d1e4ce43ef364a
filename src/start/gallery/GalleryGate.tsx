import { useEffect, useState, type ReactNode } from 'react'
import { addDeveloperMenuItem } from '@/device/developerMenu'

/**
 * Opens the gallery in place of the application: in a browser for `?gallery` in the URL
 * (`?gallery=icons` for one section), on a phone from the developer menu.
 */
export const GalleryGate = ({ children }: { children: ReactNode }) => {
  const [section, setSection] = useState(sectionOfAddress)
  useEffect(() => {
    addDeveloperMenuItem('Gallery', () =>
      setSection(shown => (shown === undefined ? '' : undefined)),
    )
  }, [])
  if (section === undefined) return children
  // Loaded when it is first opened, so that the application starts as fast as without it.
  const { GalleryPage } = require('./GalleryPage') as typeof import('./GalleryPage')
  return <GalleryPage section={section} />
}

const sectionOfAddress = () =>
  new URLSearchParams(globalThis.location?.search).get('gallery') ?? undefined
