import { useContext, useState } from 'react'
import type { ContextIcons } from '@/design-system/vek-ui/feed'
import type { ActivityDetailRow } from '@/engine/utils/activity'
import type { ActivityModel } from '@/engine/utils/activityModels'
import { useTranslation } from '@/i18n'
import { AppContext } from '@/shell/contexts'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { PointsIcon } from '@/shell/kit/PointsIcon/PointsIcon'
import { injectDeleteActivity, type InputsOf } from '@/state'
import { useTheme, useThemeContext } from '@/theme'
import { ActivityDetailsView } from './details/ActivityDetailsView'
import { DeleteActivityConfirmation } from './details/DeleteActivityConfirmation'
import { useAreCoinsDisplayed } from './useAreCoinsDisplayed'

interface OwnProps {
  /**
   * `useActivityDetails` returns this and `activityDetails`. Keep passing both while the sheet
   * slides out.
   */
  activity?: ActivityModel
  activityDetails?: ActivityDetailRow[]
  isVisible: boolean
  onClose: () => void
  /** Shown in place of the edition's context icons. */
  contextIcons?: ContextIcons
  /** The challenge whose page shows the sheet. It is loaded again after a deletion. */
  challengeId?: string
}

const Details = ({
  activity,
  activityDetails,
  challengeId,
  contextIcons: givenIcons,
  deleteActivityLoading,
  isVisible,
  onClose,
}: InputsOf<typeof injectDeleteActivity> & OwnProps) => {
  const t = useTranslation()
  const { colors, platformGradient } = useTheme()
  const { isDark } = useThemeContext()
  const editionIcons = useContext(AppContext)?.contextIcons
  const withCoins = useAreCoinsDisplayed(activity?._date)
  const [isConfirming, setIsConfirming] = useState(false)
  if (!activity) return null

  const { isValid, type } = activity
  const close = () => {
    setIsConfirming(false)
    onClose()
  }
  return (
    <AppModal
      closable={!deleteActivityLoading}
      isVisible={isVisible}
      label={activity.activityName}
      onClose={() => deleteActivityLoading || close()}
      withCloseButton={!isConfirming}
    >
      {isConfirming ? (
        <DeleteActivityConfirmation
          activityId={activity.resourceId ?? ''}
          challengeId={challengeId}
          onClose={close}
          setIsConfirmDelete={setIsConfirming}
        />
      ) : (
        <ActivityDetailsView
          activityDate={activity.date}
          activityDateTitle={activity.activityDateTitle}
          activityDetails={activityDetails}
          activityName={activity.activityName}
          activityProviderTitle={activity.activityProviderTitle}
          activityType={type}
          appIconSrc={activity.appIcon}
          buttonText={t('feed.activity.modal.delete.button')}
          customIcon={(givenIcons ?? editionIcons)?.({ isValid })[type?.toLowerCase() ?? '']}
          deleteAction={() => setIsConfirming(true)}
          errorMessages={activity.issues}
          gradient={(isDark && activity.darkGradient) || activity.gradient || platformGradient}
          isValid={isValid}
          pointsIcon={<PointsIcon color={colors.primary} />}
          provider={activity.appProviderName}
          withCoins={withCoins}
        />
      )}
    </AppModal>
  )
}

/** A sheet with one of the member's activities, which can be deleted there. */
export const ActivityDetailsModal = injectDeleteActivity(Details)
