import { useState } from 'react'
import type { ViewProps } from 'react-native'
import { useTranslation } from '@/i18n'
import { InputField } from '@/shell/kit/FormInput/InputField'
import type { RegistrationError } from '@/state/challenge'
import { useTheme } from '@/theme'
import { describeRegistrationError } from './describeRegistrationError'
import { InputContainer, RegularModalText } from './modalParts'

interface RestrictedCodeFieldProps {
  code: string
  setCode: (code: string) => void
  setHasError: (hasError: boolean) => void
  onSubmit: () => void
  /** The error of the last registration. `null` again while the next one runs. */
  error: RegistrationError | null
  /** Measures the field together with the message below it. */
  onLayout: ViewProps['onLayout']
}

export const RestrictedCodeField = ({
  code,
  setCode,
  setHasError,
  onSubmit,
  error,
  onLayout,
}: RestrictedCodeFieldProps) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const [isCorrected, setIsCorrected] = useState(false)
  if (!error && isCorrected) setIsCorrected(false)
  const shown = isCorrected ? null : error

  const change = (text: string) => {
    setHasError(false)
    setIsCorrected(Boolean(error))
    setCode(text)
  }
  return (
    <>
      <RegularModalText color={colors.grey80} size={16}>
        {t('modal.challenge_restricted.title')}
      </RegularModalText>
      <InputContainer onLayout={onLayout}>
        <InputField
          autoCapitalize="none"
          autoCorrect={false}
          message={shown ? describeRegistrationError(shown) : t('challenge.registration.info')}
          name="restricted-code"
          onChange={change}
          onSubmitEditing={onSubmit}
          placeholder="code"
          state={shown ? 'error' : 'info'}
          type="text"
          value={code}
        />
      </InputContainer>
    </>
  )
}
