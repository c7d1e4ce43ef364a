import { useEffect, useState } from 'react'
import { CREATE_ACTIVITY_FORM, injectFormData, type InputsOf } from '@/state'
import { CreationSteps } from './create/CreationSteps'

/** The day, the sport and its duration. Another sport may ask for more. */
const FIRST_FIELDS = 3

const Modal = ({ closeForm, createFormData, isOpen }: InputsOf<typeof injectFormData>) => {
  useEffect(() => {
    createFormData(FIRST_FIELDS, CREATE_ACTIVITY_FORM)
    // Else the next member would find the form open, with this one's values.
    return () => void closeForm(CREATE_ACTIVITY_FORM)
  }, [closeForm, createFormData])

  // Each opening gets steps of its own, and a start that opens nothing pays for none.
  const [{ openings, wasOpen }, setSeen] = useState({ openings: 0, wasOpen: false })
  if (isOpen !== wasOpen) setSeen({ openings: openings + Number(isOpen), wasOpen: isOpen })
  return openings > 0 ? <CreationSteps key={openings} /> : null
}

/** Adds an activity by hand. `canCreateActivity` opens it, and it has to be mounted before that. */
export const CreateActivityModal = injectFormData(Modal)
