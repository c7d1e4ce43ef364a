import { useState, type ComponentType, type ReactNode } from 'react'
import { useSelector } from 'react-redux'
import { groupsApi } from '@/engine/api'
import type { Group } from '@/engine/utils/records'
import { getStoreClientId } from '@/state'
import { reportError } from '@/tracking'
import { useLatestGuard } from '@/utils/hooks'

export interface SearchInputProps {
  onChangeText: (text: string) => void
  value: string
}

export type SearchItemProps = Group & { onPress: () => void }

interface EnterpriseSearchProps {
  /** Called with `undefined` as soon as the text changes. */
  onSelectItem: (company?: Group) => void
  inputComponent: ComponentType<SearchInputProps>
  resultsComponent: ComponentType<{ children: ReactNode }>
  itemComponent: ComponentType<SearchItemProps>
  minChars?: number
  resultsPerPage?: number
}

/** A field that offers the client's companies as their name is typed. */
export const EnterpriseSearch = ({
  inputComponent: Input,
  itemComponent: Item,
  minChars = 2,
  onSelectItem,
  resultsComponent: Results,
  resultsPerPage: limit = 5,
}: EnterpriseSearchProps) => {
  const clientId = useSelector(getStoreClientId)
  const [text, setText] = useState('')
  const [companies, setCompanies] = useState<Group[]>([])
  const questions = useLatestGuard()

  const closeList = () => {
    questions.cancel()
    setCompanies([])
  }

  const type = async (typed: string) => {
    setText(typed)
    onSelectItem(undefined)
    const search = typed.trim()
    if (!search || search.length < minChars) return closeList()
    const isLatest = questions.begin()
    try {
      const { request } = await groupsApi.getParentGroupsFromClient({ clientId, search, limit })
      const { results } = await request
      if (isLatest()) setCompanies(results ?? [])
    } catch (error) {
      reportError(error)
    }
  }

  const pick = (company: Group) => {
    onSelectItem(company)
    setText(company.name?.trim() ?? '')
    closeList()
  }

  return (
    <>
      <Input onChangeText={typed => void type(typed)} value={text} />
      {companies.length > 0 && (
        <Results>
          {companies.map(company => (
            <Item key={company._id} {...company} onPress={() => pick(company)} />
          ))}
        </Results>
      )}
    </>
  )
}
