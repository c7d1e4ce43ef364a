import { useMemo, useState } from 'react'
import { useSelector } from 'react-redux'
import { useTranslation } from '@/i18n'
import { withAppContext } from '@/shell/contexts'
import { StepModal } from '@/shell/kit/AppModal/StepModal'
import { useRefreshHome } from '@/shell/kit/homeTab/useRefreshHome'
import {
  compose,
  CREATE_ACTIVITY_FORM,
  createActivity,
  getSplitTesting,
  injectCanCreateActivity,
  injectClient,
  injectFormData,
  injectUser,
  type InputsOf,
} from '@/state'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { ActivityCreationResultStep } from './ActivityCreationResultStep'
import { ConfirmActivityStep } from './ConfirmActivityStep'
import { CreateActivityFormStep } from './CreateActivityFormStep'
import { getFields, isChosen } from './fields'

const wrap = compose(
  createActivity,
  injectCanCreateActivity,
  injectClient,
  injectFormData,
  injectUser,
  withAppContext,
)

const Steps = ({
  canCreateLoading,
  canCreateManualActivity,
  clientFeatures,
  closeForm,
  createManualActivity,
  error,
  formData,
  hasTeamFeatureWithGroups,
  isOpen,
  loadingButton,
  saveData,
  success,
  user,
  userHasGroup,
  userMeasurementSystem: measurementSystem,
  vandrelActivitiesType: types,
}: InputsOf<typeof wrap>) => {
  const t = useTranslation()
  const refreshHome = useRefreshHome()
  const asksToConfirm = Boolean(useSelector(getSplitTesting).manualActivity)
  const [isConfirming, setIsConfirming] = useState(false)

  // Closing empties the form in the store at once. This copy keeps its values for the last step,
  // which is still sliding out.
  const [outcome, setOutcome] = useState({ formData, error, success })
  if (
    isOpen &&
    (outcome.formData !== formData || outcome.error !== error || outcome.success !== success)
  ) {
    setOutcome({ formData, error, success })
  }
  const values = outcome.formData ?? {}
  const type = values.type ? String(values.type) : undefined

  const joinedAt = (hasTeamFeatureWithGroups && userHasGroup ? user.groups?.[0] : user.client)
    ?.createdAt
  const settings = clientFeatures.manualActivity
  const fields = useMemo(
    () => getFields({ joinedAt, measurementSystem, settings, type, types }),
    [joinedAt, measurementSystem, settings, type, types],
  )

  const pick = (picked: { id: string; value: string | number }) => {
    if (picked.id === 'type') {
      for (const id of Object.keys(values)) {
        if (id !== 'date' && id !== 'type')
          saveData({ form: CREATE_ACTIVITY_FORM, value: { id, value: '' } })
      }
    }
    saveData({ form: CREATE_ACTIVITY_FORM, value: picked })
  }
  const close = () => {
    if (!loadingButton) closeForm(CREATE_ACTIVITY_FORM)
  }
  const track = (event: string, confirmed?: boolean) =>
    MixpanelService.track(event, {
      [mixpanelParams.ACTIVITY_CONFIRMED]: confirmed,
      [mixpanelParams.ACTIVITY_DISTANCE]: values.distance || undefined,
      [mixpanelParams.ACTIVITY_DURATION]: values.duration || undefined,
      [mixpanelParams.ACTIVITY_TYPE]: type,
      [mixpanelParams.MEASUREMENT_SYSTEM]: measurementSystem,
    })
  const submit = () => {
    if (!asksToConfirm) return createManualActivity(refreshHome)
    track(mixpanelEvents.MANUAL_ACTIVITY_REQUESTED)
    setIsConfirming(true)
  }
  const answer = (confirmed: boolean) => {
    track(mixpanelEvents.MANUAL_ACTIVITY_CONFIRMED, confirmed)
    if (confirmed) createManualActivity(refreshHome)
    else close()
  }

  const steps = [
    {
      key: 'create_activity',
      component: (
        <CreateActivityFormStep
          canCreateActivity={canCreateManualActivity}
          error={outcome.error}
          formData={values}
          isValid={fields.every(({ id }) => isChosen(id, values[id]))}
          items={fields}
          loading={canCreateLoading}
          loadingButton={loadingButton}
          onPress={submit}
          selectedValue={pick}
        />
      ),
    },
    {
      key: 'confirm_activity',
      component: (
        <ConfirmActivityStep
          activityType={type}
          loading={loadingButton}
          onPressCancel={() => answer(false)}
          onPressConfirm={() => answer(true)}
        />
      ),
    },
    {
      key: 'activity_creation',
      component: <ActivityCreationResultStep closeModal={close} success={outcome.success} />,
    },
  ]
  const hasEnded = !loadingButton && (outcome.success || outcome.error)
  const activeStep = hasEnded
    ? 'activity_creation'
    : isConfirming
      ? 'confirm_activity'
      : 'create_activity'
  return (
    <StepModal
      activeStep={activeStep}
      closable={!loadingButton}
      isVisible={isOpen}
      label={t('vek-modals.createActivity.title')}
      onClose={close}
      steps={steps}
      withCloseButton={activeStep === 'create_activity'}
    />
  )
}

/** The steps of one opening of the modal, from the form to the result. */
export const CreationSteps = wrap(Steps)
