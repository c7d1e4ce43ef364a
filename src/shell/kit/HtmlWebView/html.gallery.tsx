import { useState } from 'react'
import { View } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { samplePicture, type GallerySection } from '@/utils/gallery'
import { ArticlesPlaceholder } from './ArticlesPlaceholder'
import { HtmlWebView } from './HtmlWebView'

const article = `
<p class="excerpt">Ten kilometres are within everybody's reach.</p>
<h1>Start slowly</h1>
<p>The first weeks are there for <strong>the habit</strong>, not for the pace. Read
<a href="${samplePicture('plan')}" target="_self">the whole plan</a> before you begin, and
<a href="#needs">what you need</a>.</p>
<img src="${samplePicture('finish')}" alt="">
<h2 id="needs">What you need</h2>
<ul><li>shoes that fit</li><li>a friend who comes along</li></ul>
<blockquote><strong>Every step counts.</strong></blockquote>
<iframe src="${samplePicture('map')}" title="Map"></iframe>
<p>See you at the start.</p>`

const Article = () => {
  const [content, setContent] = useState(article)
  return (
    <View style={{ gap: 24 }}>
      <HtmlWebView content={content} title="Article" />
      <VekButton title="Shorter text" onPress={() => setContent('<p>One line is left.</p>')} />
      <ArticlesPlaceholder />
    </View>
  )
}

export const sections: GallerySection[] = [{ name: 'HTML view', render: () => <Article /> }]
