import { useCallback, useEffect, useState, type ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { getClientId } from '@/config/build'
import { ListEmptyComponent, VekButton } from '@/design-system/vek-ui'
import { blogApi } from '@/engine/api'
import { RegularText } from '@/shell/ui'
import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import { useLatestGuard } from '@/utils/hooks'
import { LoadState } from '../LoadState/LoadState'
import { PagedList } from './PagedList'

type ListProps = Partial<ComponentProps<typeof PagedList<string>>>

const nothing = () => {}

const List = (props: ListProps) => (
  <PagedList
    data={undefined}
    empty={<ListEmptyComponent component="Article" title="No articles" />}
    hasMore={false}
    keyExtractor={row => row}
    onLoadMore={nothing}
    onRefresh={nothing}
    renderItem={({ item }) => (
      <RegularText role="listitem" style={styles.row}>
        {item}
      </RegularText>
    )}
    {...props}
  />
)

const PAGE_SIZE = 4

/** Loads the pages and holds the rows, as a slice of the store does for a screen. */
const Blog = () => {
  const [list, setList] = useState<ListProps>({})
  const loads = useLatestGuard()
  const load = useCallback(
    async (held: readonly string[] = []) => {
      const isLatest = loads.begin()
      const change = (next: ListProps) =>
        isLatest() && setList(before => ({ data: before.data, hasMore: before.hasMore, ...next }))
      change(held.length ? { isLoadingMore: true } : { isLoading: true })
      try {
        const query = { clientId: getClientId(), offset: held.length, perPage: PAGE_SIZE }
        const posts = [await (await blogApi.getPosts(query)).request].flat()
        const data = [...held, ...posts.map(({ slug = '' }) => slug)]
        change({ data, hasMore: posts.length === PAGE_SIZE })
      } catch {
        change({ hasFailed: true })
      }
    },
    [loads],
  )
  useEffect(() => void load(), [load])
  return (
    <List
      {...list}
      onLoadMore={() => load(list.data ?? [])}
      onRefresh={load}
      testID="blog"
      // Keeps every row rendered, so that the pages can be compared.
      windowSize={101}
    />
  )
}

const BlogOnRequest = () => {
  const [isShown, setIsShown] = useState(false)
  return isShown ? <Blog /> : <VekButton title="Load the blog" onPress={() => setIsShown(true)} />
}

const examples = {
  'First page on its way': <List isLoading />,
  'First page failed': <List hasFailed />,
  Empty: <List data={[]} />,
  'Further page on its way': <List data={['A row']} hasMore isLoadingMore />,
  'Further page failed': (
    <List data={['A row']} hasFailed refreshButtonPosition={{ right: 8, top: 8 }} />
  ),
  'From the local services, after a sign-in': <BlogOnRequest />,
}

export const sections: GallerySection[] = [
  {
    name: 'Load states',
    render: () => (
      <Shelf>
        <Example name="Waiting" width={280} height={180}>
          <LoadState onRetry={nothing} />
        </Example>
        <Example name="Failed" width={280} height={180}>
          <LoadState hasFailed onRetry={nothing} />
        </Example>
      </Shelf>
    ),
  },
  {
    name: 'Paged lists',
    render: () => (
      <Shelf>
        {Object.entries(examples).map(([name, list]) => (
          <Example key={name} name={name} width={280} height={300}>
            {list}
          </Example>
        ))}
      </Shelf>
    ),
  },
]

const styles = StyleSheet.create({ row: { height: 120, padding: 16 } })
