/** The browser's own alert. It blocks the page, so the page first gets time to render. */
export const showAlert = (message: string): void => {
  setTimeout(() => window.alert(message))
}
