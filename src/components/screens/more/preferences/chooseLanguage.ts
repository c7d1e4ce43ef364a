import { changeLanguage, updateLanguageFromUserLanguage } from '@/i18n'
import { followMember, updateUserSettings, type AppThunk } from '@/state'
import type { ArticleAction } from '@/state/article/reducer'
import { createLatestGuard } from '@/utils/latestGuard'

const choices = createLatestGuard()

/** Shows the language and saves it, unless another is chosen while its texts load. */
export const chooseLanguage =
  (language: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLatest = choices.begin()
    const { isSignedIn } = followMember(getState)
    const counts = () => isLatest() && isSignedIn()
    try {
      await dispatch(changeLanguage({ language }))
    } catch (error) {
      return console.error('Error changing language', error)
    }
    if (!counts()) return
    const isSaved = await dispatch(updateUserSettings({ language }))
    // Stores the language for the next start, and restores it if a reload of the member has brought
    // the old one back.
    if (isSaved && counts()) await dispatch(updateLanguageFromUserLanguage(getState()))
    // The store keeps articles in one language, and the blog responds in the saved one.
    if (isSaved && isSignedIn()) dispatch({ type: 'RESET_ARTICLES' } satisfies ArticleAction)
  }
