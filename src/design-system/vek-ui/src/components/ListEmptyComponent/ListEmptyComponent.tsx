import { Image, View, type ImageSourcePropType } from 'react-native'
import { Text, type Theme, withStyles } from '@/theme'
import { AnimatedFeedPlaceholder } from '../Placeholder/AnimatedFeedPlaceholder'
import { Placeholder } from '../Placeholder/Placeholder'

interface ListEmptyComponentProps {
  /** What the list holds. */
  component: 'Feed' | 'Article' | 'Challenge' | 'Reward' | 'Team'
  loading?: boolean
  /** Shows placeholders while loading. */
  hasPlaceHolder?: boolean
  title?: string
  description?: string
  /** A bundled picture or a URL, in place of the default picture for `component`. */
  image?: ImageSourcePropType | string
  isExplorer?: boolean
  cardWidth?: number
  emptyView?: unknown
  platform?: string
  styles: ReturnType<typeof getStyles>
}

const EmptyList = ({
  component,
  loading,
  hasPlaceHolder,
  title,
  description,
  image = pictures[component],
  isExplorer,
  cardWidth,
  styles,
}: ListEmptyComponentProps) => {
  if (loading) {
    if (!hasPlaceHolder) return null
    if (component === 'Feed') return <AnimatedFeedPlaceholder animating />
    if (component !== 'Article') return null
    return <Placeholder animating isExplorer={isExplorer} cardWidth={cardWidth} />
  }
  return (
    <View style={styles.containerView}>
      {image ? (
        <Image
          source={typeof image === 'string' ? { uri: image } : image}
          style={picture}
          resizeMode="contain"
        />
      ) : null}
      {title ? <Text style={styles.emptyTitle}>{title}</Text> : null}
      {description ? <Text style={styles.emptyDescription}>{description}</Text> : null}
    </View>
  )
}

const pictures: Partial<Record<ListEmptyComponentProps['component'], ImageSourcePropType>> = {
  Article: require('./img/articles.png'),
  Challenge: require('./img/challenges.png'),
  Reward: require('./img/rewards.png'),
  Team: require('./img/team.png'),
}

const picture = { width: 200, height: 155 }

const getStyles = ({ fontBold, fontColor, fontTitle3, fontTitle5, utils }: Theme) =>
  ({
    containerView: utils.centerize,
    emptyTitle: { ...fontTitle3, ...fontBold, color: fontColor.secondary, textAlign: 'center' },
    emptyDescription: {
      ...fontTitle5,
      ...fontBold,
      color: fontColor.secondary,
      textAlign: 'center',
      width: '75%',
    },
  }) as const

/** Shown in a list that is empty or still loading. */
export const ListEmptyComponent = withStyles(getStyles)(EmptyList)
