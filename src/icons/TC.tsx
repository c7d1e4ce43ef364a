import { Path, Rect } from 'react-native-svg'
import { defineIcon, Surface } from './icon'
import { outlines } from './outlines'

const text = '#90A4AE'

/** A document with a bookmark, for the terms and conditions. It has one size and its own colours. */
export const TC = defineIcon<object>('TC', () => (
  <Surface width={17} height={22} viewBox={[17, 22]}>
    <Path d={outlines.page} fill="#ECEFF1" />
    <Path d="M11 0v5.5h5.5z" fill="#CFD8DC" />
    <Rect x={2.75} y={12.4} width={11} height={1.375} rx={0.69} fill={text} />
    <Rect x={2.75} y={15.6} width={6.9} height={1.375} rx={0.69} fill={text} />
    <Path d="M2.75 0h5.5v9.6l-2.75-2.2-2.75 2.2z" fill="#2196F3" />
  </Surface>
))
