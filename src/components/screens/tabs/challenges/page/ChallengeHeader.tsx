import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Tag } from '@/design-system/vek-ui'
import type { Challenge } from '@/engine/utils/records'
import { RegularBoldTitle } from '@/shell/ui'
import { makeStyles, readableOn, useTheme } from '@/theme'
import { ChallengeBadgeImage } from './ChallengeBadgeImage'
import { ChallengeInfosContainer, ChallengeTagContainer } from './containers'

interface ChallengeHeaderProps {
  /** Missing until the challenge is loaded. The previews are shown until then. */
  challenge?: Challenge | null
  badgePreview?: string
  coverPreview?: string
  indexCoverPreview?: string
  titlePreview?: string
}

const COVER_HEIGHT = 370

/**
 * The height below the cover. On a short screen the cover shrinks, so that two lines of title stay
 * above the register bar.
 */
const ROOM_BELOW_COVER = 270

export const ChallengeHeader = ({
  challenge,
  badgePreview,
  coverPreview,
  indexCoverPreview,
  titlePreview,
}: ChallengeHeaderProps) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const pageHeight = useWindowDimensions().height - useSafeAreaInsets().top
  const coverHeight = Math.min(COVER_HEIGHT, pageHeight - ROOM_BELOW_COVER)
  const stored = challenge?.display ?? {}
  const cover = stored.indexCover || indexCoverPreview || coverPreview || stored.cover
  const badge = stored.badge || badgePreview
  const title = stored.title || titlePreview
  const tagColor = challenge?.customTagColor || colors.grey80
  return (
    <>
      <View style={[styles.cover, { height: coverHeight }]}>
        {cover ? <ChallengeCoverImage coverUri={cover} /> : null}
        <View style={styles.badge}>
          {badge ? <ChallengeBadgeImage badgeUri={badge} /> : <ChallengeBadgePlaceholder />}
        </View>
      </View>
      <ChallengeInfosContainer>
        {title ? (
          <RegularBoldTitle role="heading" textAlign="left">
            {title}
          </RegularBoldTitle>
        ) : (
          <View style={styles.titlePlaceholder} />
        )}
        {stored.type ? (
          <ChallengeTagContainer>
            <Tag
              bgColor={tagColor}
              borderRadius={4}
              color={readableOn(tagColor)}
              fontSize={10}
              fontWeight="bold"
              letterSpacing={1}
              lineHeight={16}
              padding="3px 8px"
              text={stored.type}
              textTransform="uppercase"
            />
          </ChallengeTagContainer>
        ) : null}
      </ChallengeInfosContainer>
    </>
  )
}

export const ChallengeCoverImage = ({ coverUri }: { coverUri: string }) => (
  <Image resizeMode="cover" source={{ uri: coverUri }} style={StyleSheet.absoluteFill} />
)

export const ChallengeBadgePlaceholder = () => <View style={useStyles().badgePlaceholder} />

const useStyles = makeStyles(({ colors }) => ({
  cover: { backgroundColor: colors.grey20, width: '100%' },
  badge: { bottom: -45, left: 20, position: 'absolute' },
  badgePlaceholder: { backgroundColor: 'grey', borderRadius: 100, height: 100, width: 100 },
  titlePlaceholder: { backgroundColor: colors.grey20, height: 25, maxWidth: '100%', width: 300 },
}))
