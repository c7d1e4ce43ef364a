import type { ReactNode } from 'react'
import { Text, useRegisteredTheme } from '@/theme'

/** Sets ranks and times in bold ("1st", "12e", "1h20"). The pieces belong into one text element. */
export const formatRaceText = (text: string): ReactNode[] =>
  text
    .split(/\s+/)
    .map((word, position) =>
      /\d[A-zÀ-ú]/.test(word) ? <Bold key={position}>{`${word} `}</Bold> : `${word} `,
    )

const Bold = ({ children }: { children: string }) => (
  <Text style={useRegisteredTheme().fontBold}>{children}</Text>
)
