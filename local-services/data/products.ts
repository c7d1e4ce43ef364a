import type { Product } from '@/engine/utils/records'

import { byId, idOf, type Sample } from './sample'

export const createProducts = (sample: Sample) => {
  const product = (
    number: number,
    price: number,
    en: [title: string, shortDescription: string],
    fr: [title: string, shortDescription: string],
    { asksForSize = false } = {},
  ): Product => {
    const texts = ([title, shortDescription]: [string, string], language: 'en' | 'fr') => ({
      title,
      shortDescription,
      description: `<p>${shortDescription}</p>`,
      customerInformation: asksForSize ? [sizeQuestion[language]] : [],
    })
    return {
      _id: idOf('f', number),
      identifier: `product-${number}`,
      price,
      currency: 'eur',
      connectedAccount: 'acct_demo',
      display: {
        image: { url: sample.picture(`products/${number}.jpg`) },
        ...texts(en, 'en'),
        en: texts(en, 'en'),
        fr: texts(fr, 'fr'),
      },
    }
  }

  return byId([
    product(
      1,
      2500,
      ['Season shirt', 'Your place and the shirt'],
      ['Maillot', 'Votre place et le maillot'],
    ),
    product(
      2,
      1500,
      ['Light pack', 'Your place and a cap'],
      ['Pack léger', 'Votre place et une casquette'],
      { asksForSize: true },
    ),
    product(
      3,
      3500,
      ['Marathon pack', 'Your place, a shirt and a medal'],
      ['Pack marathon', 'Votre place, un maillot et une médaille'],
      { asksForSize: true },
    ),
    product(
      4,
      5500,
      ['Collector pack', 'Everything, and a jacket'],
      ['Pack collector', 'Tout, et une veste'],
      { asksForSize: true },
    ),
    product(5, 0, ['Free place', 'Nothing to pay'], ['Place offerte', 'Rien à payer']),
    product(
      6,
      1990,
      ['Race number', 'Your number, by post'],
      ['Dossard', 'Votre dossard, par la poste'],
    ),
  ])
}

const sizes = ['S', 'M', 'L', 'XL'].map(value => ({ label: value, value }))

const sizeQuestion = {
  en: { type: 'tshirt', subType: 'size', label: 'Size of your shirt', options: sizes },
  fr: { type: 'tshirt', subType: 'size', label: 'Taille de votre maillot', options: sizes },
}
