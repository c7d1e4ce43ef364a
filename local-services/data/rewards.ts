import type { Reward } from '@/engine/utils/records'

import type { Redemption } from '../world'
import { byId, idOf, type Sample, type Text } from './sample'

/**
 * Rewards in every state that Ann can find: available, out of stock, expired, too expensive, and so
 * on.
 */
export const createRewards = (sample: Sample) => {
  const reward = (
    number: number,
    brand: string,
    [title, titleInFrench]: Text,
    categories: string[],
    value: number,
    fields: Partial<Reward> = {},
  ): Reward => {
    const name = brand.toLowerCase().replace(/[^a-z]+/g, '-')
    return {
      _id: idOf('e', number),
      identifier: `reward-${number}`,
      title,
      brand,
      value,
      codes: 40,
      start_date: sample.daysAgo(30 + number, 0),
      end_date: sample.daysAhead(60 + number, 20),
      onlyonce: 'true',
      hide: false,
      available: true,
      categories,
      platforms: ['app', 'web'],
      imgLogo: sample.picture(`logos/${name}.png`),
      img_index: sample.picture(`rewards/${name}-small.jpg`),
      img_single: sample.picture(`rewards/${name}.jpg`),
      legals: 'One code for each order.',
      descriptionV3: `<p>A thank-you from <strong>${brand}</strong> to the members of the club who keep moving.</p><p>Show your code at the desk, or enter it when you order online. Codes cannot be exchanged.</p>`,
      website: sample.page(`partners/${name}`),
      display: {
        en: { title },
        fr: {
          title: titleInFrench,
          legals: 'Un code par commande.',
          descriptionV3: `<p>Un merci de <strong>${brand}</strong> aux membres du club qui bougent.</p><p>Montrez votre code à l’accueil, ou saisissez-le en commandant en ligne. Les codes ne sont pas échangeables.</p>`,
        },
      },
      ...fields,
    }
  }

  return byId([
    reward(1, 'Northwind', ['15 € off running shoes', '15 € sur les chaussures'], ['gear'], 500, {
      frontline: 1,
    }),
    reward(2, 'Tidal', ['Swimming goggles', 'Lunettes de natation'], ['gear'], 300, {
      codes: 0,
    }),
    reward(3, 'Peakline', ['Trail race entry', 'Dossard de trail'], ['race'], 400, {
      start_date: sample.daysAgo(90, 0),
      end_date: sample.daysAgo(2, 20),
    }),
    reward(4, 'Velora', ['A city bike', 'Un vélo de ville'], ['gear', 'lifestyle'], 500_000),
    reward(
      5,
      'Greenleaf',
      ['Box of cereal bars', 'Boîte de barres de céréales'],
      ['nutrition'],
      250,
    ),
    reward(6, 'Harbour Race', ['Early entry', 'Inscription anticipée'], ['race'], 200, {
      start_date: sample.daysAhead(6, 0),
    }),
    reward(7, 'Calm Corner', ['One month of yoga', 'Un mois de yoga'], ['lifestyle'], 150, {
      onlyonce: 'monthly',
    }),
    reward(8, 'Fruitful', ['Basket of fruit', 'Panier de fruits'], ['nutrition'], 100, {
      onlyonce: 'false',
    }),
    reward(9, 'Museum Night', ['Ticket for two', 'Billet pour deux'], ['events'], 350, {
      pdf: true,
    }),
    reward(10, 'Lifeboat Crews', ['Give ten euros', 'Offrir dix euros'], ['promotions'], 200, {
      customRedeem: 'Thank you! Your ten euros go to the crews at the end of the month.',
    }),
    reward(11, 'Bare Minimum', ['A surprise', 'Une surprise'], ['promotions'], 120, {
      imgLogo: undefined,
      img_index: undefined,
      img_single: undefined,
    }),
    reward(12, 'Backstage', ['For the organisers', 'Pour les organisateurs'], ['events'], 10, {
      hide: true,
    }),
    reward(
      13,
      'Fish &amp; Fit',
      ['<b>Two</b> rowing lessons at the caf&eacute; pier', '<b>Deux</b> cours d&#39;aviron'],
      ['events'],
      280,
      {
        frontline: 3,
      },
    ),
    reward(
      14,
      'Morning Press',
      ['Six weeks of news', 'Six semaines de presse'],
      ['lifestyle'],
      180,
    ),
    reward(15, 'Run & Rest', ['Massage after a race', 'Massage après la course'], ['race'], 450, {
      frontline: 2,
    }),
    reward(16, 'Open Air', ['A guided walk', 'Une balade guidée'], ['events'], 60, {
      codes: undefined,
      frontline: 2,
    }),
    reward(17, 'Last Lap', ['A signed cap', 'Une casquette dédicacée'], ['gear'], 90, { codes: 1 }),
    reward(18, 'Club House', ['A coffee at the bar', 'Un café au bar'], ['nutrition'], 40, {
      website: undefined,
      frontline: 3,
    }),
    reward(19, 'Sock Shop', ['A pair of socks', 'Une paire de chaussettes'], ['gear'], 80, {
      website: sample.page('partners/sock-shop?offer=two%20socks&from=café'),
    }),
  ])
}

/**
 * Ann has redeemed three rewards: one that can be had only once, one that can be had once a month,
 * and one without a limit.
 */
export const createRedemptions = (sample: Sample, rewards: Map<string, Reward>): Redemption[] =>
  [
    { number: 8, date: sample.daysAgo(4, 12), code: 'FRUIT-7KQ2' },
    { number: 7, date: lastMonth(sample), code: 'YOGA-19XA' },
    { number: 5, date: sample.daysAgo(48, 17), code: 'BARS-55TM' },
  ].flatMap(({ number, date, code }) => {
    const reward = rewards.get(idOf('e', number))
    return reward ? [{ ...redemptionOf(reward, date, code), user: idOf('a', 1) }] : []
  })

export const redemptionOf = (reward: Reward, date: string, code: string) => {
  const { _id, brand, title, imgLogo, img_index, value, website, customRedeem, pdf } = reward
  const copied = { _id, brand, title, imgLogo, img_index, value, website, customRedeem, pdf }
  return { ...copied, date, redeemedCode: code }
}

/** A day of last month that always lies between the dates of the two other redemptions. */
const lastMonth = (sample: Sample) => sample.daysAgo(sample.startedAt.getUTCDate() + 7, 12)
