import { Children, type ReactNode } from 'react'
import { View, type StyleProp, type TextProps, type TextStyle, type ViewProps } from 'react-native'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles } from '@/theme'

interface ChallengeStatusCardProps {
  header?: ReactNode
  title?: string
  titleStyle?: StyleProp<TextStyle>
  /** The paragraphs. Each is a text, or an array of the text's parts. */
  textContents?: readonly ReactNode[]
  buttons?: readonly ReactNode[]
}

/** Shows where a challenge stands for the member, and what they can do next. */
export const ChallengeStatusCard = ({
  header,
  title,
  titleStyle,
  textContents,
  buttons,
}: ChallengeStatusCardProps) => (
  <ChallengeStatusCardContainer>
    {header}
    {title ? <ChallengeStatusTitle style={titleStyle}>{title}</ChallengeStatusTitle> : null}
    {textContents?.map((text, index) => (
      <ChallengeStatusTextContent key={index}>{text}</ChallengeStatusTextContent>
    ))}
    <ChallengeStatusButtonContainer>{Children.toArray(buttons)}</ChallengeStatusButtonContainer>
  </ChallengeStatusCardContainer>
)

export const ChallengeStatusCardContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[useStyles().card, style]} />
)

export const ChallengeStatusTitle = ({ style, ...props }: TextProps) => (
  <BoldText {...props} size={25} style={[useStyles().title, style]} />
)

export const ChallengeStatusTextContent = ({ style, ...props }: TextProps) => (
  <RegularText {...props} size={16} style={[useStyles().text, style]} />
)

export const ChallengeStatusButtonContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[useStyles().buttons, style]} />
)

const useStyles = makeStyles(({ colors }) => ({
  card: {
    alignItems: 'center',
    backgroundColor: colors.grey20,
    borderRadius: 20,
    justifyContent: 'center',
    marginTop: 10,
    padding: 40,
  },
  title: { color: colors.grey100, marginBottom: 8, textAlign: 'center' },
  text: { color: colors.grey100, lineHeight: 24, textAlign: 'center' },
  buttons: { alignItems: 'center', justifyContent: 'center', marginVertical: 8, width: '100%' },
}))
