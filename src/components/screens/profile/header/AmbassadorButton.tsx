import { useState } from 'react'
import { Pressable, ScrollView, View } from 'react-native'
import { AmbassadorMark } from '@/components/screens/leaderboard'
import { VekButton } from '@/design-system/vek-ui'
import { RANKS } from '@/engine/utils/constants'
import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { BoldText } from '@/shell/ui'
import { makeStyles, Text, useTheme } from '@/theme'

/** A button under the name of a team's ambassador, which explains the role. */
export const AmbassadorButton = ({ rank }: { rank?: string }) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const t = useTranslation()
  const [isVisible, setIsVisible] = useState(false)
  if (rank !== RANKS.AMBASSADOR) return null
  return (
    <>
      <VekButton
        backgroundColor={colors.grey20}
        buttonStyle={styles.button}
        icon={<AmbassadorMark color={colors.primary} height={24} width={24} />}
        onPress={() => setIsVisible(true)}
        title={t('global.button.ambassador')}
        titleStyle={styles.buttonTitle}
        type="round"
      />
      <AmbassadorModal isVisible={isVisible} onClose={() => setIsVisible(false)} />
    </>
  )
}

const AmbassadorModal = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => {
  const styles = useStyles()
  const t = useTranslation()
  return (
    <AppModal isVisible={isVisible} label={t('global.button.ambassador')} onClose={onClose}>
      <AmbassadorModalContent description={t('ambassador.modal.description')} />
      <Pressable onPress={onClose} role="button" style={styles.ok}>
        <BoldText>{t('global.button.ok').toUpperCase()}</BoldText>
      </Pressable>
    </AppModal>
  )
}

const AmbassadorModalContent = ({ description }: { description: string }) => {
  const styles = useStyles()
  const { descriptionFontFamily, iconColor } = useTheme().ambassadorModalContent
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.icon}>
        <AmbassadorMark color={iconColor} />
      </View>
      <Text style={[styles.description, { fontFamily: descriptionFontFamily }]}>{description}</Text>
    </ScrollView>
  )
}

const useStyles = makeStyles(({ colors, fontBody1, fontColor }) => ({
  button: { height: 40, minWidth: 150, width: 'auto' },
  buttonTitle: { marginLeft: 4 },
  content: { alignItems: 'center', gap: 16, padding: 24, paddingTop: 32 },
  icon: { height: 92, width: 92 },
  description: { ...fontBody1, color: fontColor.primary, textAlign: 'center', width: '100%' },
  ok: {
    alignItems: 'center',
    borderColor: colors.grey40,
    borderTopWidth: 1,
    height: 70,
    justifyContent: 'center',
  },
}))
