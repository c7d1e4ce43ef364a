import { useEffect } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { VekSwitch } from '@/design-system/vek-ui'
import { outlineIcon } from '@/icons/outlineIcon'
import { useTheme } from '@/theme'
import { springConfig } from '@/utils/springConfig'
import type { ConsentCategory, ConsentTracker } from './categories'
import {
  BlocRow,
  ElementRow,
  ElementRowText,
  LabelText,
  RequiredText,
  RowContainer,
  Text,
  ViewCentered,
  ViewTable,
} from './formParts'

interface CategoryRowProps {
  category: ConsentCategory
  isExpanded: boolean
  onChange: (category: ConsentCategory) => void
  onPress: () => void
  t: (key: string) => string
}

/** A category with its switch and, when it is expanded, its trackers with their switches. */
export const CategoryRow = ({ category, isExpanded, onChange, onPress, t }: CategoryRowProps) => {
  const { elements, isChecked, isRequired } = category
  const title = t(category.title)
  return (
    <>
      <BlocRow>
        <RowContainer>
          <Pressable
            aria-expanded={isExpanded}
            onPress={onPress}
            role="button"
            style={styles.title}
          >
            <Container isExpanded={isExpanded} />
            <LabelText>{title}</LabelText>
          </Pressable>
          {isRequired ? (
            <RequiredText isBold>{t('ds-cookies_privacy.required')}</RequiredText>
          ) : (
            <VekSwitch
              accessibilityLabel={title}
              isEnabled={Boolean(isChecked)}
              onValueChange={isEnabled => onChange(switchAll(category, isEnabled))}
            />
          )}
        </RowContainer>
      </BlocRow>
      {isExpanded && (
        <ViewCentered>
          <ViewTable>
            {elements.map((element, position) => (
              <ElementRow key={element.id} isLast={position === elements.length - 1}>
                <ElementRowText>
                  <Text>{t(element.title)}</Text>
                  <Text style={styles.description}>{t(element.description)}</Text>
                </ElementRowText>
                {element.isRequired ? (
                  <RequiredText>{t('ds-cookies_privacy.required')}</RequiredText>
                ) : (
                  <VekSwitch
                    accessibilityLabel={t(element.title)}
                    isEnabled={Boolean(element.isChecked)}
                    onValueChange={isEnabled => onChange(switchOne(category, element, isEnabled))}
                  />
                )}
              </ElementRow>
            ))}
          </ViewTable>
        </ViewCentered>
      )}
    </>
  )
}

const switchAll = (category: ConsentCategory, isChecked: boolean): ConsentCategory => ({
  ...category,
  isChecked,
  elements: category.elements.map(element => ({ ...element, isChecked })),
})

const switchOne = (
  category: ConsentCategory,
  { id }: ConsentTracker,
  isChecked: boolean,
): ConsentCategory => {
  const elements = category.elements.map(element =>
    element.id === id ? { ...element, isChecked } : element,
  )
  return { ...category, elements, isChecked: elements.every(element => element.isChecked) }
}

/** The arrow points down when the category is expanded, and to its title otherwise. */
const Container = ({ isExpanded }: { isExpanded: boolean }) => {
  const { primary } = useTheme().colors
  const turn = useSharedValue(Number(isExpanded))
  useEffect(() => {
    turn.value = withSpring(Number(isExpanded), springConfig())
  }, [isExpanded, turn])
  const rotation = useAnimatedStyle(() => ({
    transform: [{ rotate: `${(turn.value - 1) * 90}deg` }],
  }))
  return (
    <Animated.View style={[styles.arrow, rotation]}>
      <ExpansionArrow color={primary} />
    </Animated.View>
  )
}

const ExpansionArrow = outlineIcon('ExpansionArrow', 'M0 0h10L5 6z', [10, 6])

const styles = StyleSheet.create({
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40 },
  arrow: { width: 10 },
  description: { fontSize: 12, lineHeight: 16 },
})
