/// <reference types="expo/types/metro-require" />
import type { GallerySection } from '@/utils/gallery'

// Every `*.gallery.tsx` of the tree, so that a new file of examples shows up by itself.
const files = require.context('../..', true, /\.gallery\.tsx$/)

export const sections: GallerySection[] = files
  .keys()
  .sort()
  .flatMap(file => files<{ sections: GallerySection[] }>(file).sections)

/** How the URL names a section: `?gallery=sport-drawings`. */
export const sectionKey = ({ name }: GallerySection) => name.toLowerCase().replace(/\W+/g, '-')
