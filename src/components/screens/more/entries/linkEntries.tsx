import type { ReactNode } from 'react'
import { ScreenNames, type ScreenName } from '@/config/routes'
import { openOutside } from '@/device/openOutside'
import { useTranslation } from '@/i18n'
import { getStackNameFromScreen } from '@/shell/links/treeSearch'
import { getNavigator, useHasScreen, useOpenScreen } from '@/shell/navigation'
import { useOpenPage } from '@/shell/webPages'
import { useTheme } from '@/theme'
import { mixpanelParams } from '@/tracking'
import { Glyph, isGlyph } from '../drawings/Glyph'
import { ClubIcon, TshirtIcon } from '../drawings/icons'
import { MoreMenuRow } from '../menu/MoreMenuRow'
import { useEditionIcon } from './useEditionIcon'

// The entries whose destination the client configures.

interface Link {
  /** The translation key of the URL. */
  link?: string
}

interface ExternalLinkProps extends Link {
  title?: string
  /** A route, which takes precedence over `link`. */
  screen?: ScreenName
  screenParams?: ScreenParams
  /** Opens the URL outside the application, not in the in-app browser. */
  isExternalLink?: boolean
  /** The type of one of the edition's own icons, which takes precedence over the glyph `iconName`. */
  icon?: string
  iconName?: string
  iconColor?: string
  iconUrl?: string
  mixpanelParam?: string
}

interface ScreenParams {
  screen?: ScreenName
  params?: object
  initial?: boolean
}

export const ExternalLink = ({
  icon,
  iconColor,
  iconName,
  iconUrl,
  isExternalLink,
  link,
  mixpanelParam,
  screen,
  screenParams,
  title,
}: ExternalLinkProps) => {
  const t = useTranslation()
  const { fontColor } = useTheme()
  const openScreen = useOpenScreen()
  const hasScreen = useHasScreen()
  const openPage = useOpenPage()
  const editionIcon = useEditionIcon('moreContextIcons', icon)
  const target = screen && getTarget(screen, screenParams)
  if (target && !hasScreen(target[0])) return null
  const open = () => {
    if (target) openScreen(...target)
    else if (link) (isExternalLink ? openOutside : openPage)(t(link))
  }
  return (
    <MoreMenuRow
      leftIcon={
        editionIcon ??
        (isGlyph(iconName) && <Glyph color={iconColor ?? fontColor.primary} name={iconName} />)
      }
      leftIconUrl={iconUrl}
      onPress={open}
      title={title && t(title)}
      trackerName={mixpanelParam}
    />
  )
}

/**
 * Returns the arguments for `openScreen`. For a screen inside a tab, clients configure the
 * parameters in the form that the tab's stack takes.
 */
const getTarget = (
  named: ScreenName,
  given?: ScreenParams,
): [ScreenName, ScreenParams | undefined] => {
  const holder = getStackNameFromScreen(getNavigator(), named)
  if (!given || !holder?.startsWith('TAB_')) return [named, given && { ...given }]
  const { initial, params, screen = named, ...rest } = given
  if (!initial) return [screen, params ?? rest]
  return [
    ScreenNames[holder as keyof typeof ScreenNames],
    { initial, params: params ?? rest, screen },
  ]
}

export const PaperMagazine = ({ link }: Link) => (
  <PageRow
    leftIcon={<Glyph color="#06875F" name="book" />}
    link={link}
    titleKey="more.paperMagazine"
    trackerName={mixpanelParams.PAPER_MAGAZINE}
  />
)

export const FennrowClub = ({ link }: Link) => (
  <PageRow
    leftIcon={<ClubIcon color={useTheme().colors.fennrow} />}
    link={link}
    titleKey="more.fennrowClub"
    trackerName={mixpanelParams.FENNROW_CLUB}
  />
)

export const Shop = ({ link }: Link) => {
  const { vandrel } = useTheme().colors
  return (
    <PageRow
      leftIcon={useEditionIcon('moreContextIcons', 'shop') ?? <TshirtIcon color={vandrel} />}
      link={link}
      titleKey="more.shop"
      trackerName={mixpanelParams.ESHOP}
    />
  )
}

interface PageRowProps extends Link {
  leftIcon: ReactNode
  titleKey: string
  trackerName: string
}

const PageRow = ({ link, titleKey, ...row }: PageRowProps) => {
  const t = useTranslation()
  const openPage = useOpenPage()
  return <MoreMenuRow {...row} onPress={() => link && openPage(t(link))} title={t(titleKey)} />
}
