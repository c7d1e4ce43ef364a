import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { ScreenContainer, ScreenScrollViewContainer } from '@/shell/ui'
import { useTheme } from '@/theme'

interface MorePageProps {
  title: string
  /** Makes the background grey, for lists of white rows. */
  isGrey?: boolean
  withProfile?: boolean
  contentStyle?: StyleProp<ViewStyle>
  /** Stays at the bottom while the rest scrolls. */
  footer?: ReactNode
  children: ReactNode
}

/** A screen behind the More menu: a header with a back button, over content that scrolls. */
export const MorePage = ({
  children,
  contentStyle,
  footer,
  isGrey,
  title,
  withProfile,
}: MorePageProps) => {
  const { grey20, white } = useTheme().colors
  return (
    <ScreenContainer>
      <ScreenHeader title={title} withBack withProfile={withProfile} />
      <ScreenScrollViewContainer
        contentContainerStyle={[{ flexGrow: 1 }, contentStyle]}
        style={{ backgroundColor: isGrey ? grey20 : white }}
      >
        {children}
      </ScreenScrollViewContainer>
      {footer}
    </ScreenContainer>
  )
}
