const PRESSED_BY: Partial<Record<string, string>> = {
  Enter: '[role=link]:not(a)',
  ' ': '[role=radio]:not(input), [role=checkbox]:not(input), [role=tab]',
}

/** The tool kit presses buttons with Enter and Space, and leaves the rest of what it draws to the mouse. */
export const pressByKeyboard = (): void => {
  const press = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement
    const pressed = PRESSED_BY[event.key]
    if (!pressed || !target.matches(pressed)) return
    // Space would scroll the page.
    event.preventDefault()
    if (!event.repeat) target.click()
  }
  // Before the tool kit's own listeners, which keep the event to themselves.
  window.addEventListener('keydown', press, true)
}
