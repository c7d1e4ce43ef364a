import type { Article } from '@/engine/utils/records'
import { Example, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { ArticleCard } from './ArticleCard'
import { ArticleSponsoring } from './ArticleSponsoring'

const article: Article = {
  id: 1,
  title: {
    rendered: 'Rain, wind &amp; <em>hills</em>: how to keep running when the weather says no',
  },
  better_featured_image: { source_url: samplePicture('landscape-2') },
  tag: { id: 1, description: 'Training', gradient: { colors: ['#38aee4', '#1378a7'] } },
}

export const sections: GallerySection[] = [
  {
    name: 'Article cards',
    render: () => (
      <Shelf>
        <Example name="in a list" width={342}>
          <ArticleCard article={article} hasLabel />
        </Example>
        <Example name="in the explorer" width={280}>
          <ArticleCard article={article} hasLabel isExplorer />
        </Example>
        <Example name="without a picture" width={342}>
          <ArticleCard article={{ ...article, better_featured_image: null }} hasLabel />
        </Example>
        <Example name="without a tag" width={280}>
          <ArticleCard article={{ ...article, tag: undefined }} hasLabel isExplorer />
        </Example>
        <Example name="sponsor" width={342}>
          <ArticleSponsoring
            goldContext={{ text: 'articles.sponsoring', image: samplePicture('logo') }}
          />
        </Example>
      </Shelf>
    ),
  },
]
