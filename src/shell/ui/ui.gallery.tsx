import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import {
  BoldText,
  CenteredContainer,
  FontText,
  HorizontalCenteredContainer,
  ModalContainer,
  RegularBoldTitle,
  RegularText,
  RegularTitle,
  RowContainer,
} from '.'

const texts = { FontText, RegularText, BoldText, RegularTitle, RegularBoldTitle }
const containers = {
  CenteredContainer,
  HorizontalCenteredContainer,
  RowContainer,
  ModalContainer,
}

export const sections: GallerySection[] = [
  {
    name: 'Texts and containers',
    render: () => (
      <Shelf>
        {Object.entries(texts).map(([name, Element]) => (
          <Example key={name} name={name}>
            <Element>Every step counts</Element>
          </Example>
        ))}
        {Object.entries(containers).map(([name, Container]) => (
          <Example key={name} name={name} width={140} height={70}>
            <Container style={{ flex: 1 }}>
              <RegularText>One</RegularText>
              <BoldText>Two</BoldText>
            </Container>
          </Example>
        ))}
      </Shelf>
    ),
  },
]
