import { View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { Tick } from '@/icons'
import { defineScreen } from '@/shell/navigation'
import {
  compose,
  injectLanguage,
  injectUser,
  useQelDispatch,
  withI18n,
  type InputsOf,
} from '@/state'
import { useTheme } from '@/theme'
import { MoreMenuRow } from '../menu/MoreMenuRow'
import { MorePage } from '../MorePage'
import { chooseLanguage } from './chooseLanguage'

const wrap = compose(injectLanguage, injectUser, withI18n)

const Screen = ({ supportedLanguagesList, t, userLanguage }: InputsOf<typeof wrap>) => {
  const { grey40, primaryText } = useTheme().colors
  const dispatch = useQelDispatch()
  return (
    <MorePage isGrey title={t('more.languages.title')}>
      <View role="radiogroup" style={{ borderTopColor: grey40, borderTopWidth: 1 }}>
        {supportedLanguagesList.map(language => (
          <MoreMenuRow
            key={language}
            isChosen={language === userLanguage}
            onPress={() => language && dispatch(chooseLanguage(language))}
            rightComponent={
              language === userLanguage ? <Tick color={primaryText} scale={1.2} /> : <></>
            }
            title={t(`more.languages.${language}`)}
          />
        ))}
      </View>
    </MorePage>
  )
}

export const LanguagesScreen = defineScreen(ScreenNames.MORE_LANGUAGES, wrap(Screen))
