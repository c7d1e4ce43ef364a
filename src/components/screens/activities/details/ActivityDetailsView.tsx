import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { DeleteIcon, WarningIcon } from '@/design-system/vek-icons'
import { ActivityIcon } from '@/design-system/vek-ui/feed'
import type { ActivityDetailRow as Detail } from '@/engine/utils/activity'
import { getThemeToken, Text, toPoints, useTheme } from '@/theme'
import type { FigureOptions } from '../ActivityPointsAndCoins'
import { ActivityDetailRow } from './ActivityDetailRow'

interface ActivityDetailsViewProps extends FigureOptions {
  activityName: string
  activityType?: string
  activityDetails?: Detail[]
  activityDateTitle: string
  activityDate: string
  activityProviderTitle: string
  provider?: string
  appIconSrc?: string
  customIcon?: ReactNode
  /** Why the activity was refused. */
  errorMessages?: string[]
  gradient?: readonly string[]
  buttonText: string
  deleteAction: () => void
  withDeleteButton?: boolean
}

export const ActivityDetailsView = ({
  activityName,
  activityType = '',
  activityDetails,
  activityDateTitle,
  activityDate,
  activityProviderTitle,
  provider,
  appIconSrc,
  customIcon,
  errorMessages,
  gradient,
  isValid = true,
  buttonText,
  deleteAction,
  withDeleteButton = true,
  ...figures
}: ActivityDetailsViewProps) => {
  const { colors, feed } = useTheme()
  const { bottomContainer, errorMessageText, title } = feed.activityDetails
  const { backgroundColor, radius } = bottomContainer
  return (
    <>
      <View style={styles.icon}>
        {customIcon ?? (
          <ActivityIcon
            type={activityType.toLowerCase()}
            isValid={isValid}
            gradient={gradient}
            withWrapper
            size={62}
          />
        )}
      </View>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.body}>
        <Text role="heading" style={[title, styles.title, { color: colors.black100 }]}>
          {activityName}
        </Text>
        {!isValid && (
          <View style={styles.issues}>
            <WarningIcon size={16} />
            <View style={styles.issueLines}>
              {errorMessages?.map((message, position) => (
                <Text key={position} style={[errorMessageText, styles.issue]}>
                  {message}
                </Text>
              ))}
            </View>
          </View>
        )}
        <View style={styles.rows}>
          {activityDetails?.map((detail, position) => (
            <ActivityDetailRow key={position} {...detail} {...figures} isValid={isValid} />
          ))}
        </View>
        {withDeleteButton && <DeleteButton text={buttonText} onPress={deleteAction} />}
      </ScrollView>
      <View
        style={[
          styles.rows,
          styles.footer,
          { backgroundColor, borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
        ]}
      >
        {activityDate ? (
          <ActivityDetailRow isFooterDetail title={activityDateTitle} value={activityDate} />
        ) : null}
        <ActivityDetailRow
          isFooterDetail
          title={activityProviderTitle}
          value={provider}
          appIconSrc={appIconSrc}
        />
      </View>
    </>
  )
}

const DeleteButton = ({ text, onPress }: { text: string; onPress: () => void }) => {
  const { colors, feed } = useTheme()
  const look = feed.activityDetails.deleteButton
  const color = getThemeToken(look, 'color', colors.grey80)
  return (
    <TouchableOpacity
      onPress={onPress}
      accessibilityRole="button"
      style={[
        styles.delete,
        { backgroundColor: getThemeToken(look, 'backgroundColor', colors.grey20) },
      ]}
    >
      <DeleteIcon color={color} width={13} height={16} />
      <Text
        style={{
          color,
          fontFamily: look.fontFamily,
          fontSize: toPoints(getThemeToken(look, 'fontSize', '14px'))[0],
          fontWeight: look.fontWeight,
          marginTop: toPoints(look.marginTop)[0],
        }}
      >
        {text}
      </Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  icon: {
    alignItems: 'center',
    height: 68,
    justifyContent: 'center',
    marginLeft: 24,
    marginTop: -34,
    width: 68,
  },
  body: { gap: 20, padding: 24, paddingTop: 12 },
  title: { fontSize: 25 },
  issues: { flexDirection: 'row', gap: 8 },
  issueLines: { flex: 1, gap: 4 },
  issue: { fontSize: 13, lineHeight: 16 },
  rows: { columnGap: 12, flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  delete: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderRadius: 22,
    flexDirection: 'row',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 18,
  },
  footer: { paddingHorizontal: 24, paddingVertical: 18 },
})
