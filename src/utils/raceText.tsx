import type { ReactNode } from 'react'
import { Text, useRegisteredTheme } from '@/theme'

/**
 * Makes ranks and times bold, such as "1st", "12e" or "1h20". Render the returned parts inside one
 * `Text`.
 */
export const formatRaceText = (text: string): ReactNode[] =>
  text
    .split(/\s+/)
    .map((word, position) =>
      /\d[A-zÀ-ú]/.test(word) ? <Bold key={position}>{`${word} `}</Bold> : `${word} `,
    )

const Bold = ({ children }: { children: string }) => (
  <Text style={useRegisteredTheme().fontBold}>{children}</Text>
)
