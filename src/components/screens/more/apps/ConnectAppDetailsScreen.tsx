import { useState } from 'react'
import { ActivityIndicator, Image, ScrollView, View } from 'react-native'
import { dayjs } from '@/config/dates'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { getSportName } from '@/engine/utils/sportName'
import { CloseRound, Success } from '@/icons'
import { getAppIconUrl } from '@/shell/kit/AppGrid/AppGrid'
import { connectionStatusConstant, getStatusKey } from '@/shell/kit/AppGrid/connectionStatus'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { useGoBack } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, readParams, useGiveWay, type ScreenProps } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import {
  compose,
  injectClient,
  injectUserApps,
  useQelDispatch,
  withI18n,
  type InputsOf,
} from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { useOneAtATime } from '@/utils/hooks'
import { MorePage } from '../MorePage'
import { showOutcome } from '../outcomes'
import { removeConnection, useConnections } from './connections'

const wrap = compose(injectClient, injectUserApps, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.MORE_CONNECT_APP_DETAILS>

/** A connected tracker, with a button that removes the connection. */
const Screen = ({ route, supportedApps, t, userApps }: Props) => {
  const styles = useStyles()
  const theme = useTheme()
  const { carnation, primary, white } = theme.colors
  const dispatch = useQelDispatch()
  const { appName = '' } = readParams(route, { appName: 'text' })
  const { hasFailed, isLoaded, retry } = useConnections()
  const { isBusy, run } = useOneAtATime()
  const [isRemoved, setIsRemoved] = useState(false)

  // A removed connection leaves the store while this screen is still sliding out.
  const held = userApps.find(({ app }) => app === appName)
  const [lastHeld, setLastHeld] = useState(held)
  if (held && held !== lastHeld) setLastHeld(held)
  const connection = lastHeld?.app === appName ? lastHeld : { app: appName }

  useGiveWay(!appName || isRemoved, useGoBack())

  const remove = async () => {
    if (!(await dispatch(removeConnection(appName)))) return
    setIsRemoved(true)
    dispatch(showOutcome('success', t('settings.more.connectApps.deletedConexion')))
  }

  const { label, sports } = supportedApps?.apps?.find(({ name }) => name === appName)?.display ?? {}
  const title = label ?? appName
  if (!isLoaded || !appName)
    return <LoadState hasFailed={hasFailed} onRetry={retry} title={title} withBack />

  const { isValid, status, statusColor } = connectionStatusConstant(t, theme)[
    getStatusKey(connection)
  ]
  return (
    <MorePage contentStyle={styles.content} title={title}>
      <View>
        <Image source={{ uri: getAppIconUrl(appName) }} style={styles.icon} />
        <View style={styles.mark}>
          {isValid ? (
            <Success height={32} width={32} />
          ) : (
            <CloseRound color={carnation} size={32} />
          )}
        </View>
      </View>
      <BoldText color={statusColor ?? undefined} size={18}>
        {status}
      </BoldText>
      {connection.createdAt ? (
        <RegularText style={styles.centred}>
          {t('settings.more.connectApps.connectedSince', {
            date: dayjs(connection.createdAt).format('LL'),
          })}
        </RegularText>
      ) : null}
      {sports?.length ? (
        <>
          <BoldText role="heading" size={16} style={styles.heading}>
            {t('settings.more.connectApps.compatibleSports')}
          </BoldText>
          <ScrollView nestedScrollEnabled style={styles.sports}>
            <RegularText style={styles.centred}>
              {sports.map(sport => getSportName(sport, t)).join(', ')}
            </RegularText>
          </ScrollView>
        </>
      ) : null}
      <View style={styles.bottom}>
        {isBusy || isRemoved ? (
          <ActivityIndicator aria-label={t('global.loading')} color={primary} />
        ) : (
          <VekButton
            backgroundColor={white}
            buttonStyle={styles.button}
            icon={<CloseRound color={carnation} size={16} />}
            onPress={() => run(remove)}
            title={t('settings.more.connectApps.deleteConnexion')}
            titleStyle={styles.buttonTitle}
            type="round"
          />
        )}
      </View>
    </MorePage>
  )
}

const useStyles = makeStyles(({ colors, fontColor }) => ({
  content: { alignItems: 'center', gap: 12, padding: 24 },
  icon: { height: 120, width: 120 },
  mark: { position: 'absolute', right: -12, top: -12 },
  centred: { lineHeight: 22, textAlign: 'center' },
  heading: { marginTop: 16 },
  sports: { flexGrow: 0, maxHeight: 150 },
  bottom: { justifyContent: 'center', marginTop: 'auto', minHeight: 44 },
  button: { borderColor: colors.grey40, borderWidth: 1, paddingHorizontal: 24, width: 'auto' },
  buttonTitle: { color: fontColor.primary, marginLeft: 8 },
}))

export const ConnectAppDetailsScreen = defineScreen(
  ScreenNames.MORE_CONNECT_APP_DETAILS,
  wrap(Screen),
)
