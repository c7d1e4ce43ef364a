import type { Product } from '@/engine/utils/records'

import { byId, idOf, type Sample } from './sample'

export const createProducts = (sample: Sample) => {
  const product = (
    number: number,
    price: number,
    en: [title: string, shortDescription: string],
    fr: [title: string, shortDescription: string],
    { questions = [], picture }: { questions?: Question[]; picture?: string } = {},
  ): Product => {
    const texts = ([title, shortDescription]: [string, string], language: 'en' | 'fr') => ({
      title,
      shortDescription,
      description: `<p>${shortDescription}</p>`,
      customerInformation: questions.map(question => question[language]),
    })
    return {
      _id: idOf('f', number),
      identifier: `product-${number}`,
      price,
      currency: 'eur',
      connectedAccount: 'acct_demo',
      display: {
        ...(picture && { image: { url: sample.picture(`products/${picture}.jpg`) } }),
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
      { picture: 'shirt' },
    ),
    product(
      2,
      1500,
      ['Light pack', 'Your place and a shirt'],
      ['Pack léger', 'Votre place et un maillot'],
      { picture: 'shirt', questions: [sizeQuestion] },
    ),
    product(
      3,
      3500,
      ['Marathon pack', 'Your place, a shirt and a medal'],
      ['Pack marathon', 'Votre place, un maillot et une médaille'],
      { picture: 'finisher-shirt', questions: [sizeQuestion] },
    ),
    product(
      4,
      5500,
      ['Collector pack', 'Everything, and a jacket'],
      ['Pack collector', 'Tout, et une veste'],
      { picture: 'jacket', questions: [sizeQuestion, sleevesQuestion] },
    ),
    product(5, 0, ['Free place', 'Nothing to pay'], ['Place offerte', 'Rien à payer'], {
      picture: 'start-line',
    }),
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

const sleeves = ['20 cm', '60 cm'].map(value => ({ label: value, value }))

const sleevesQuestion = {
  en: { type: 'tshirt', subType: 'sleeves', label: 'Length of the sleeves', options: sleeves },
  fr: { type: 'tshirt', subType: 'sleeves', label: 'Longueur des manches', options: sleeves },
}

type Question = typeof sizeQuestion
