import { useState } from 'react'
import { VekButton } from '@/design-system/vek-ui'
import { RowContainer } from '@/shell/ui'
import { useTheme } from '@/theme'
import { Example, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { CountryFilterPicker } from '../registration/CountryFilterPicker'
import { ChallengeStatusCard } from './ChallengeStatusCard'
import { ChallengeSuccessLabel } from './ChallengeSuccessLabel'
import { CompleteCard } from './CompleteCard'
import { ProductDescriptionSection } from './ProductDescriptionSection'
import { ProgressionBar } from './ProgressionBar'

const Cards = () => (
  <Shelf>
    <Example name="Status card" width={342}>
      <ChallengeStatusCard
        buttons={[
          <VekButton key="ranking" onPress={() => {}} title="See the ranking" type="round" />,
        ]}
        textContents={['The race is on.', 'Run ten kilometres before Sunday.']}
        title="Go!"
      />
    </Example>
    <Example name="Status card with texts only" width={342}>
      <ChallengeStatusCard textContents={['The results come tomorrow.']} />
    </Example>
    <Example name="Finisher" width={342}>
      <CompleteCard
        completionText="You have completed this challenge."
        firstName="Ann"
        img={require('@/assets/img/laurel.png')}
        lastName="Lee"
        text="Well done, Ann!"
      />
    </Example>
  </Shelf>
)

const Progress = () => {
  const { primary } = useTheme().colors
  const colors = { color: primary, progressionColor: primary }
  return (
    <Shelf>
      <Example name="Per cent" width={240}>
        <ProgressionBar {...colors} value={62.4} />
      </Example>
      <Example name="Repetitions" width={240}>
        <ProgressionBar {...colors} format={count => `${count}/5`} value={12} valueToFormat={0} />
      </Example>
      <Example name="Completed three times">
        <ChallengeSuccessLabel completionCounter={3} isInstantWin />
      </Example>
      <Example name="Won">
        <ChallengeSuccessLabel hasWonInstantWin />
      </Example>
      <Example name="Missed">
        <ChallengeSuccessLabel completionCounter={0} isPastAndNotSucceeded progression="45%" />
      </Example>
    </Shelf>
  )
}

const shirt = { title: 'Entry with shirt', description: '<p>The shirt comes by post.</p>' }

const Products = () => (
  <Shelf>
    {[{ url: samplePicture('shirt') }, undefined].map(image => {
      const name = image ? 'With a picture' : 'Without a picture'
      const product = { _id: name, currency: 'eur', display: { ...shirt, image }, price: 1500 }
      return (
        <Example key={name} name={name} width={342}>
          <ProductDescriptionSection product={product} />
        </Example>
      )
    })}
  </Shelf>
)

const Countries = ({ isFilter }: { isFilter: boolean }) => {
  const [country, setCountry] = useState(isFilter ? 'all' : undefined)
  return (
    <Example name={isFilter ? 'As a filter' : 'In a form'} width={240}>
      <RowContainer>
        <CountryFilterPicker
          filters={{ country }}
          handleChangeFilter={(_key, value) => setCountry(value)}
          withAllLabel={isFilter}
          withNullValue={!isFilter}
        />
      </RowContainer>
    </Example>
  )
}

export const sections: GallerySection[] = [
  { name: 'Challenge status', render: () => <Cards /> },
  { name: 'Challenge progress', render: () => <Progress /> },
  { name: 'Product description', render: () => <Products /> },
  {
    name: 'Country picker',
    render: () => (
      <Shelf>
        <Countries isFilter />
        <Countries isFilter={false} />
      </Shelf>
    ),
  },
]
