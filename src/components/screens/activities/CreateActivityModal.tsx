import { useEffect, useState } from 'react'
import { CREATE_ACTIVITY_FORM, injectFormData, type InputsOf } from '@/state'
import { CreationSteps } from './create/CreationSteps'

/** The fields for the day, the sport and its duration. Some sports ask for more. */
const FIRST_FIELDS = 3

const Modal = ({ closeForm, createFormData, isOpen }: InputsOf<typeof injectFormData>) => {
  useEffect(() => {
    createFormData(FIRST_FIELDS, CREATE_ACTIVITY_FORM)
    // Otherwise the next member would find the form open, with this member's values.
    return () => void closeForm(CREATE_ACTIVITY_FORM)
  }, [closeForm, createFormData])

  // Each opening mounts new steps, by its `key`. None are mounted before the first opening, so that
  // they cost nothing when the application starts.
  const [{ openings, wasOpen }, setSeen] = useState({ openings: 0, wasOpen: false })
  if (isOpen !== wasOpen) setSeen({ openings: openings + Number(isOpen), wasOpen: isOpen })
  return openings > 0 ? <CreationSteps key={openings} /> : null
}

/** The form that adds an activity by hand. Mount it before `canCreateActivity` opens it. */
export const CreateActivityModal = injectFormData(Modal)
