import { getLanguage } from '#/i18n';

const TEXTS = {
  copied: { en: 'Copied', sv: 'Kopierat' },
  allowCamera: { en: 'Allow camera', sv: 'Tillåt kameran' },
  cameraNeeded: { en: 'The camera reads the code.', sv: 'Koden läses av med kameran.' },
  codeText: { en: 'Text of the QR code', sv: 'QR-kodens text' },
  useCode: { en: 'Use code', sv: 'Använd koden' },
  change: { en: 'Change', sv: 'Ändra' },
  pay: { en: 'Pay', sv: 'Betala' },
  saveCard: { en: 'Save card', sv: 'Spara kort' },
  saveEmptyCard: { en: 'Save a card without money', sv: 'Spara ett kort utan pengar' },
  noMoney: { en: 'This is a trial: no money is drawn.', sv: 'Det här är ett prov: inga pengar dras.' },
  fail: { en: 'Let it fail', sv: 'Låt det misslyckas' },
  cancel: { en: 'Cancel', sv: 'Avbryt' },
};

/** What the stand-ins for the phone's own sheets say. */
export const ownText = (key: keyof typeof TEXTS): string => TEXTS[key][getLanguage() === 'sv' ? 'sv' : 'en'];
