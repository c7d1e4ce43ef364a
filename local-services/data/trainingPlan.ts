import type { Sample, Text } from './sample'

/**
 * The plan in an article, as WordPress delivers it: with a cover block, a coloured word and a table,
 * but without the style sheet of the blog.
 */
export const trainingPlan = (sample: Sample, language: 0 | 1) => {
  const picture = sample.picture('articles/forest-path.jpg?w=1200&h=675')
  const row = (cells: string[], tag: 'td' | 'th') =>
    `<tr>${cells.map(cell => `<${tag}>${cell.replaceAll(' ', '&nbsp;')}</${tag}>`).join('')}</tr>`
  const rows = weeks.map((cells, index) => row([String(index + 1), ...cells], 'td'))
  return `
<div class="wp-block-cover" style="min-height:100vh"><img class="wp-block-cover__image-background" alt="" src="${picture}" data-object-fit="cover"/><div class="wp-block-cover__inner-container"><p class="has-text-align-center has-text-color" style="color:#ffffff">${title[language]}</p></div></div>
<p>${advice[language]}</p>
<table cellpadding="8"><thead>${row(columns[language], 'th')}</thead><tbody>${rows.join('')}</tbody></table>`
}

const title: Text = ['Six weeks, three outings each', 'Six semaines, trois sorties chacune']

const advice: Text = [
  'Run <span style="color: #cf2e2e;">slowly</span>, so that you can talk. If you are out of breath, walk for a minute.',
  'Courez <span style="color: #cf2e2e;">lentement</span>, de façon à pouvoir parler. À bout de souffle, marchez une minute.',
]

const columns: [string[], string[]] = [
  ['Week', 'Tuesday', 'Thursday', 'Sunday', 'Together'],
  ['Semaine', 'Mardi', 'Jeudi', 'Dimanche', 'Ensemble'],
]

const weeks = [
  ['8 × 1 min', '8 × 1 min', '10 × 1 min', '26 min'],
  ['6 × 2 min', '6 × 2 min', '7 × 2 min', '38 min'],
  ['5 × 3 min', '5 × 3 min', '6 × 3 min', '48 min'],
  ['4 × 5 min', '4 × 5 min', '5 × 5 min', '65 min'],
  ['3 × 8 min', '3 × 8 min', '2 × 15 min', '78 min'],
  ['2 × 12 min', '1 × 20 min', '5 km', '80 min'],
]
