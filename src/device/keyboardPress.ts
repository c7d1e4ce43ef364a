const PRESSED_BY: Partial<Record<string, string>> = {
  Enter: '[role=link]:not(a)',
  ' ': '[role=radio]:not(input), [role=checkbox]:not(input), [role=tab]',
}

/**
 * Lets Enter open links, and Space press radio buttons, checkboxes and tabs, which react-native-web
 * does not do.
 */
export const pressByKeyboard = (): void => {
  const press = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement
    const pressed = PRESSED_BY[event.key]
    if (!pressed || !target.matches(pressed)) return
    // Space would scroll the page.
    event.preventDefault()
    if (!event.repeat) target.click()
  }
  // Captures the event, since react-native-web stops its propagation.
  window.addEventListener('keydown', press, true)
}
