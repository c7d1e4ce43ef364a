/** The browser's own box. It holds the page up, so the page first gets to draw what has happened. */
export const showAlert = (message: string): void => {
  setTimeout(() => window.alert(message))
}
