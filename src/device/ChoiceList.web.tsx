import type { ChoiceListProps } from './choiceListTypes'

/** A select element. Its options are numbered, since it knows only texts as values. */
export const ChoiceList = <Value,>({
  'aria-label': label,
  choices,
  colors,
  disabled,
  onBlur,
  onChange,
  onDone,
  onFocus,
  testID,
  value,
}: ChoiceListProps<Value>) => {
  const chosen = choices.findIndex(choice => choice.value === value)
  return (
    <select
      aria-label={label}
      data-testid={testID}
      disabled={disabled}
      value={chosen}
      onChange={({ target }) => {
        const choice = choices[Number(target.value)]
        if (choice) onChange(choice.value)
        onDone?.()
      }}
      onFocus={onFocus}
      onBlur={() => {
        onBlur?.()
        onDone?.()
      }}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        opacity: 0,
        // Smaller texts make some phones zoom in.
        fontSize: 16,
        cursor: disabled ? 'default' : 'pointer',
        backgroundColor: colors.ground,
        color: colors.text,
      }}
    >
      {/* Without this option, the first choice would count as chosen, and could not be picked. */}
      {chosen < 0 && <option value={-1} hidden />}
      {choices.map((choice, position) => (
        <option key={position} value={position}>
          {choice.label}
        </option>
      ))}
    </select>
  )
}
