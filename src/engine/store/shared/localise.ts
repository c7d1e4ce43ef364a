import { displayUtils } from '@/engine/utils'
import type { Languages } from '@/engine/utils/display'
import type { Display } from '@/engine/utils/records'

/** Returns the record with its `display` in the member's language. Throws without a `display`. */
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

/** Like `localise`, but returns a record without a `display` unchanged. */
export const localiseIfShown = <Localised extends { display?: Display }>(
  record: Localised,
  languages: Languages,
): Localised => (record.display ? localise(record, languages) : record)
