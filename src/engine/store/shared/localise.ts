import { displayUtils } from '@/engine/utils'
import type { Languages } from '@/engine/utils/display'
import type { Display } from '@/engine/utils/records'

/** The record with its display texts in the member's language. Fails without a display block. */
export const localise = <Localised extends { display?: Display }>(
  record: Localised,
  { language, defaultLanguage }: Languages,
): Localised => ({
  ...record,
  display: displayUtils.getDisplayObjectValues({
    display: record.display,
    language,
    defaultLanguage,
  }),
})

/** The same for records that may lack the block: they stay as they are. */
export const localiseIfShown = <Localised extends { display?: Display }>(
  record: Localised,
  languages: Languages,
): Localised => (record.display ? localise(record, languages) : record)
