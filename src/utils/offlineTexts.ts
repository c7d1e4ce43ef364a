import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'

/**
 * The texts of the offline screen. They are part of the code, since the translations come over the
 * network.
 */
export interface OfflineTexts {
  title: string
  subTitle: string
  buttonTitle: string
}

/**
 * Returns the texts in the stored language, or else in English. An edition may replace texts for
 * each language.
 */
export const getNoNetworkKeys = async ({
  platformNoNetworkKeys = {},
}: {
  platformNoNetworkKeys?: OfflineTextsByLanguage
} = {}): Promise<OfflineTexts> => {
  const stored = await storage.getItem(AsyncStorageConstants.APP_LANGUAGE).catch(() => null)
  const language = stored && stored in NoInternetTexts ? (stored as Language) : 'en'
  return { ...NoInternetTexts[language], ...platformNoNetworkKeys[language] }
}

export const NoInternetTexts = {
  en: {
    title: 'No internet access',
    subTitle:
      'Take the opportunity to get out your sneakers and go running! Your activity will be well taken into account.',
    buttonTitle: 'Retry',
  },
  fr: {
    title: 'Pas de connexion pour le moment',
    subTitle:
      'Profitez-en pour sortir vos baskets et aller courir ! Votre activité sera bien prise en compte.',
    buttonTitle: 'Réessayer',
  },
  es: {
    title: 'No hay conexión en este momento',
    subTitle:
      'Aprovecha para sacar las zapatillas y salir a correr. Su actividad se tendrá en cuenta',
    buttonTitle: 'Inténtalo de nuevo',
  },
  it: {
    title: 'Nessuna connessione al momento',
    subTitle:
      "Cogli l'occasione per tirarti fuori le scarpe da ginnastica e andare a correre! La tua attività sarà presa in considerazione.",
    buttonTitle: 'Riprova',
  },
  ro: {
    title: 'Nu există nicio conexiune în acest moment',
    subTitle:
      'Profitați de ocazie pentru a vă scoate adidașii și ieșiți la o alergare! Activitatea dumneavoastră va fi luată în considerare',
    buttonTitle: 'Încearcă din nou',
  },
  de: {
    title: 'Zur Zeit keine Verbindung',
    subTitle:
      'Nutzen Sie die Gelegenheit, Ihre Turnschuhe auszuziehen und eine Runde zu laufen! Ihre Tätigkeit wird berücksichtigt',
    buttonTitle: 'Erneut versuchen',
  },
  pl: {
    title: 'Brak połączenia w chwili obecnej',
    subTitle:
      'Skorzystaj z okazji, aby wyciągnąć swoje trenery i pójść pobiegać! Twoja aktywność zostanie wzięta pod uwagę',
    buttonTitle: 'Spróbuj ponownie',
  },
  pt: {
    title: 'Sem conexão no momento',
    subTitle:
      'Aproveite a oportunidade para pegar seus tênis e sair para correr! Sua atividade será levada em consideração. ',
    buttonTitle: 'Tentar novamente',
  },
  tr: {
    title: 'Şu anda bağlantı yok',
    subTitle:
      'Spor ayakkabılarınızı çıkarma ve koşuya çıkma fırsatını yakalayın! Etkinliğiniz dikkate alınacaktır.',
    buttonTitle: 'Yeniden dene',
  },
  lv: {
    title: 'Nav interneta savienojuma',
    subTitle:
      'Izmantojiet izdevību, apaujiet sporta apavus un dodieties skriet! Jūsu aktivitāte tiks ņemta vērā.',
    buttonTitle: 'Mēģināt vēlreiz',
  },
  lt: {
    title: 'Šiuo metu nėra ryšio',
    subTitle: 'Pasinaudokite proga ir eikite bėgioti! Į jūsų veiklą bus atsižvelgta',
    buttonTitle: 'Pabandykite dar kartą',
  },
  cs: {
    title: 'V současné době není spojení',
    subTitle:
      'Využijte příležitosti, vytáhněte tenisky a běžte si zaběhat! Vaše aktivita bude zohledněna',
    buttonTitle: 'Zkuste to znovu',
  },
} satisfies Record<string, OfflineTexts>

type Language = keyof typeof NoInternetTexts

export type OfflineTextsByLanguage = { [Code in Language]?: Partial<OfflineTexts> }
