import { Dimensions } from 'react-native'

const WIDEST_PHONE = 480
const COLUMN = 430

/**
 * In a window wider than a phone the application stands in a centred column, which is all the
 * window that it knows of. To be called before anything reads the window's size.
 */
export const keepToPhoneColumn = (): void => {
  const sheet = document.createElement('style')
  sheet.textContent = columnStyle
  document.head.append(sheet)

  const fit = () => {
    // `Dimensions.set` throws in a browser. All callers and listeners get this same object, so a
    // change of it reaches them.
    const size = Dimensions.get('window')
    const isWide = size.width > WIDEST_PHONE
    if (isWide) size.width = COLUMN
    document.documentElement.classList.toggle('column', isWide)
  }
  fit()
  Dimensions.addEventListener('change', fit)
}

// Centred by a transform instead of margins, so that modals, which have a fixed position, stay
// within the column, and measured positions count from its edge. Rounded, where a browser can, for
// sharp lines.
const columnStyle = `
  html.column { width: ${COLUMN}px; overflow: hidden; background: #e9ebee; }
  html.column body {
    overflow: clip;
    background: white;
    box-shadow: 0 0 24px rgba(0, 0, 0, 0.14);
    transform: translateX(calc(50vw - 50%));
    transform: translateX(round(50vw - ${COLUMN / 2}px, 1px));
  }
  @media (prefers-color-scheme: dark) {
    html.column { background: #26282c; }
  }
`
