import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isAndroid } from '@/config/platform'
import { HtmlWebView } from '@/shell/kit/HtmlWebView/HtmlWebView'
import { BoldText } from '@/shell/ui'

interface DescriptionSectionProps {
  title?: string
  /** The name for screen readers, when there is no visible title. */
  label?: string
  /** The text, as HTML. */
  text?: string
  /** The `<style>` block for `text`. */
  html?: string
  icon?: ReactNode
  marginBottom?: number
}

export const DescriptionSection = ({
  title,
  label = title,
  text,
  html,
  icon,
  marginBottom,
}: DescriptionSectionProps) => (
  <View style={[styles.row, { marginBottom: marginBottom || 40 }]}>
    {icon ? <View style={styles.icon}>{icon}</View> : null}
    <View style={styles.column}>
      {title ? <BoldText style={styles.title}>{title}</BoldText> : null}
      <HtmlWebView content={text} htmlStyle={html} title={label} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', width: '100%' },
  icon: { alignSelf: 'flex-start', paddingLeft: 8, paddingRight: 24 },
  column: { flex: 1 },
  title: { marginTop: isAndroid ? 2 : 5 },
})
