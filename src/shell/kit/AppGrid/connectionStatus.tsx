import type { ReactElement } from 'react'
import type { UserApp } from '@/engine/utils/records'
import type { Translate } from '@/engine/utils/translate'
import { Success, WarningRoundIcon } from '@/icons'
import { deepenedOn, type ComponentTheme } from '@/theme'

export interface ConnectionStatus {
  status: string
  statusIcon: ReactElement | null
  statusColor: string | null
  /** `null` without a connection. */
  isValid: boolean | null
}

export const connectionStatusConstant = (t: Translate, { colors }: ComponentTheme) =>
  ({
    IS_VALID: {
      status: t('connectapplist.connected'),
      statusIcon: (
        <Success backgroundColor={colors.available} color={colors.white} height={24} width={24} />
      ),
      statusColor: deepenedOn(colors.white, colors.available),
      isValid: true,
    },
    IS_NOT_VALID: {
      status: t('connectapplist.disconnected'),
      statusIcon: <WarningRoundIcon color={colors.error} size={22} />,
      statusColor: colors.error,
      isValid: false,
    },
    NO_STATUS: { status: '', statusIcon: null, statusColor: null, isValid: null },
  }) satisfies Record<string, ConnectionStatus>

/** Returns the key of a connection's status. A connection without `isValid` counts as valid. */
export const getStatusKey = (connection?: UserApp) => {
  if (!connection) return 'NO_STATUS'
  return connection.isValid === undefined || connection.isValid ? 'IS_VALID' : 'IS_NOT_VALID'
}
