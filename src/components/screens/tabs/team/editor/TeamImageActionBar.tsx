import { Pressable, View } from 'react-native'
import { CameraIcon, ImageIcon } from '@/design-system/vek-icons'
import { useTranslation } from '@/i18n'
import { makeStyles } from '@/theme'
import { useTeamColor } from '../useTeamColor'

interface TeamImageActionBarProps {
  disabled?: boolean
  onPressGallery: () => void
  onPressCamera: () => void
}

export const TeamImageActionBar = ({
  disabled,
  onPressCamera,
  onPressGallery,
}: TeamImageActionBarProps) => {
  const styles = useStyles()
  const color = useTeamColor()
  const t = useTranslation()
  const actions = [
    { Icon: ImageIcon, label: t('profile.stats.image_from_library'), onPress: onPressGallery },
    { Icon: CameraIcon, label: t('profile.stats.take_picture'), onPress: onPressCamera },
  ]
  return (
    <View style={styles.bar}>
      {actions.map(({ Icon, label, onPress }) => (
        <Pressable
          key={label}
          aria-label={label}
          disabled={disabled}
          onPress={() => onPress()}
          role="button"
          style={styles.action}
        >
          <Icon color={color} height={25} width={25} />
        </Pressable>
      ))}
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  bar: { backgroundColor: colors.grey20, flexDirection: 'row', height: 64, paddingHorizontal: 8 },
  action: { justifyContent: 'center', paddingHorizontal: 12 },
}))
