import type { ReactElement } from 'react'
import { View } from 'react-native'
import { useTranslation } from '@/i18n'
import { IconError, Success } from '@/icons'
import { Text, useTheme } from '@/theme'

/** A large green tick over a message. */
export const VekSuccess = ({ title }: { title: string }) => (
  <Status
    title={title}
    mark={<Success scale={3} backgroundColor={useTheme().colors.available} />}
  />
)

/** A large red cross over a message. */
export const VekError = ({ title }: { title: string }) => (
  <Status title={title} mark={<IconError scale={3} backgroundColor={useTheme().colors.error} />} />
)

interface StatusProps {
  /** Translation key of the message. */
  title: string
  mark: ReactElement
}

const Status = ({ title, mark }: StatusProps) => {
  const { fontBody2, fontColor, utils } = useTheme()
  const t = useTranslation()
  return (
    <View style={[utils.centerize, { paddingVertical: 8 }]}>
      {mark}
      <Text style={[{ marginTop: 8, color: fontColor.primary, textAlign: 'center' }, fontBody2]}>
        {t(title)}
      </Text>
    </View>
  )
}
