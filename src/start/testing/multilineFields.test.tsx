import { layOut } from './phoneLayout'
import { renderScreen } from './renderScreen'
import { fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { CountedField } from '@/components/screens/tabs/challenges/teams/form/CountedField'
import { RatingFeedbackModal } from '@/components/screens/tabs/dashboard/RatingFeedbackModal'
import { TeamPostForm } from '@/components/screens/tabs/team/editor/TeamPostForm'

type Box = ReturnType<typeof layOut>

const Description = () => {
  const [text, setText] = useState('')
  const field = { label: 'Description', maxLength: 2000, placeholder: 'Who you are' }
  return (
    <ScrollView>
      <CountedField {...field} height={100} onChange={setText} value={text} />
    </ScrollView>
  )
}
const post = { isImageLoading: false, isPublishing: false, onPublish: () => {} }

test.each([
  ['the description of a team', <Description />],
  ['the comment of a rating', <RatingFeedbackModal isOpen onClose={() => {}} />],
  ['a post', <TeamPostForm {...post}>{null}</TeamPostForm>],
])('on iOS the field for %s grows with its text instead of scrolling', (_, shown) => {
  renderScreen(shown)
  const findField = (box: Box): Box | undefined =>
    box.element.type === 'TextInput' ? box : box.children.map(findField).find(Boolean)
  const height = () => findField(layOut())!.layout.height

  expect(height()).toBeLessThan(125)
  const field = screen.UNSAFE_getAllByProps({ multiline: true, scrollEnabled: false }).at(-1)!
  // Fifty lines.
  fireEvent.changeText(field, 'Forty letters fit into a line of a field'.repeat(50))
  expect(height()).toBeGreaterThan(800)
})
