/** The window of the web login answers only the page that has opened it. */
export const markLogin = async (): Promise<void> => {}

export const takeLoginMark = async (): Promise<boolean> => false
