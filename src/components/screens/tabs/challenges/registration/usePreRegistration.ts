import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import { getConnectedUser, getRaceChallengeFeatures, updateUser, useQelDispatch } from '@/state'
import { useIsMounted, useOneAtATime } from '@/utils/hooks'
import { toBirthDate, toBirthdayParts } from './birthday'

/**
 * Keeps the values of the race form, even while its modal is closed, and saves them to the member's
 * profile.
 */
export const usePreRegistration = () => {
  const dispatch = useQelDispatch()
  const user = useSelector(getConnectedUser)
  const asked = useSelector(getRaceChallengeFeatures).registrationConfig ?? {}
  const [gender, setGenderState] = useState(user.gender)
  const [birthday, setBirthdayState] = useState(() => toBirthdayParts(user.birthday))
  const [country, setCountryState] = useState(user.locations?.country)
  const [hasError, setHasError] = useState(false)
  const { isBusy: isSaving, run } = useOneAtATime()
  const isMounted = useIsMounted()
  const navigation = useNavigation()
  const goesOn = useRef(false)

  /**
   * Saves the values, then calls `goOn`, unless `stopAfterSave` was called meanwhile or the member has
   * left the page. It stays mounted if she has gone to another tab.
   */
  const save = async (goOn: () => void) => {
    const birthDate = toBirthDate(birthday)
    const isIncomplete = Boolean(
      (asked.birthday && !birthDate) || (asked.gender && !gender) || (asked.country && !country),
    )
    setHasError(isIncomplete)
    if (isIncomplete) return

    await run(async () => {
      goesOn.current = true
      try {
        await dispatch(updateUser({ birthday: birthDate, gender, locations: { country } }))
        if (goesOn.current && isMounted() && navigation.isFocused()) goOn()
      } catch (error) {
        console.error('Error pre-register', error)
        setHasError(true)
      }
    })
  }

  const stopAfterSave = () => {
    goesOn.current = false
  }

  const form = {
    birthday,
    country,
    gender,
    hasError,
    setBirthdayState,
    setCountryState,
    setGenderState,
  }
  return { form, isSaving, save, setHasError, stopAfterSave }
}
