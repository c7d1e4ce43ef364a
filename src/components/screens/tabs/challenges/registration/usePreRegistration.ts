import { useState } from 'react'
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

  /**
   * Saves the values, then calls `goOn` if the page is still mounted. Otherwise the store may contain
   * another challenge by then.
   */
  const save = async (goOn: () => void) => {
    const birthDate = toBirthDate(birthday)
    const isIncomplete = Boolean(
      (asked.birthday && !birthDate) || (asked.gender && !gender) || (asked.country && !country),
    )
    setHasError(isIncomplete)
    if (isIncomplete) return

    await run(async () => {
      try {
        await dispatch(updateUser({ birthday: birthDate, gender, locations: { country } }))
        if (isMounted()) goOn()
      } catch (error) {
        console.error('Error pre-register', error)
        setHasError(true)
      }
    })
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
  return { form, isSaving, save, setHasError }
}
