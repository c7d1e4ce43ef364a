import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { BoldText } from '@/shell/ui'

interface Answer {
  title: string
  color: string
  backgroundColor: string
  onPress: () => unknown
}

interface ModalAnswersProps {
  cancel: Answer
  confirm: Answer
  /** Both buttons show a spinner and cannot be pressed. */
  isBusy?: boolean
}

/** The two buttons at the bottom of a modal, side by side. */
export const ModalAnswers = ({ cancel, confirm, isBusy }: ModalAnswersProps) => (
  <View style={styles.row}>
    <AnswerButton {...cancel} isBusy={isBusy} />
    <AnswerButton {...confirm} isBusy={isBusy} />
  </View>
)

const AnswerButton = ({
  backgroundColor,
  color,
  isBusy,
  onPress,
  title,
}: Answer & { isBusy?: boolean }) => (
  <Pressable
    aria-busy={isBusy}
    aria-label={title}
    disabled={isBusy}
    onPress={() => onPress()}
    role="button"
    style={({ pressed }) => [styles.button, { backgroundColor }, pressed && styles.pressed]}
  >
    {isBusy ? (
      <ActivityIndicator color={color} />
    ) : (
      <BoldText color={color} style={styles.title}>
        {title}
      </BoldText>
    )}
  </Pressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flex: 1, justifyContent: 'center', minHeight: 64, padding: 8 },
  pressed: { opacity: 0.6 },
  title: { textAlign: 'center' },
})
