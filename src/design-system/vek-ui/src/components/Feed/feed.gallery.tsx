import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { Thunder } from '@/icons'
import { Text, useTheme, withStyles, withTheme, type Theme } from '@/theme'
import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import { ActivityIcon } from '../ActivityIcon/ActivityIcon'
import {
  ActivityIcon as SportIcon,
  CoinsValue,
  getStyles,
  PointsIconGradient,
  PointsValue,
  type FeedCardStyles,
} from '.'

interface RowProps extends Pick<
  ComponentProps<typeof PointsIconGradient>,
  'gradientColors' | 'hasBonus' | 'isBonus' | 'isContextIcon'
> {
  isValid?: boolean
  points?: number
  styles: FeedCardStyles
  theme: Theme
}

const Row = withStyles(getStyles)(
  withTheme(({ isValid = true, points, styles, theme, ...icon }: RowProps) => (
    <View style={styles.container}>
      <View style={styles.rowContainer}>
        <PointsIconGradient
          {...icon}
          gradientColors={isValid ? icon.gradientColors : theme.invalidGradient}
          styles={styles}
        >
          <View style={styles.containerActivityIcon}>
            <SportIcon type="running" isValid={isValid} />
          </View>
        </PointsIconGradient>
        <View>
          <Text style={styles.activityTitle(isValid)}>Running</Text>
          <Text style={styles.activitySubtitle(isValid)}>8.4 km - 45 min</Text>
        </View>
      </View>
      <View style={styles.rowContainer}>
        <CoinsValue points={points} isValid={isValid} styles={styles} theme={theme} />
        <PointsValue
          points={points}
          isValid={isValid}
          appLanguage="fr"
          textStyle={styles.points(isValid)}
          theme={theme}
          pointsIcon={Thunder}
        />
      </View>
    </View>
  )),
)

const Icons = () => {
  const { colors } = useTheme()
  return (
    <Shelf>
      <Example name="ActivityIcon of the feed" width={48} height={48}>
        <SportIcon type="cycling" color={colors.primary} />
      </Example>
      <Example name="in a circle">
        <SportIcon type="swimming" withWrapper size={72} gradient={['#38aee4', '#1378a7']} />
      </Example>
      <Example name="no gradient">
        <SportIcon type="yoga" withWrapper size={48} />
      </Example>
      <Example name="not valid">
        <SportIcon type="running" withWrapper size={48} isValid={false} gradient={['#38aee4']} />
      </Example>
      <Example name="unknown sport">
        <SportIcon type="chess" withWrapper size={48} />
      </Example>
      {['running', 'Cycling', 'reward', 'steps', 'activity', 'challenge', 'yoga'].map(type => (
        <Example
          key={type}
          name={`library: ${type}`}
          ground={type === 'yoga' ? '#1278A7' : undefined}
        >
          <ActivityIcon type={type} />
        </Example>
      ))}
    </Shelf>
  )
}

export const sections: GallerySection[] = [
  { name: 'Activity icons', render: () => <Icons /> },
  {
    name: 'Feed rows',
    render: () => (
      <Shelf>
        <Example name="a bonus and its activity" width={342}>
          <Row points={12} gradientColors={['#fad25d']} isBonus />
          <Row points={12345} gradientColors={['#e97730', '#e94930']} hasBonus />
        </Example>
        <Example name="not valid" width={342}>
          <Row points={12} isValid={false} />
        </Example>
        <Example name="without points, the edition's own icon" width={342}>
          <Row gradientColors={['#1278A7', '#1278A7']} isContextIcon />
        </Example>
      </Shelf>
    ),
  },
]
