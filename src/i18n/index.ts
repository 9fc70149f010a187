import i18next from 'i18next';
import { initReactI18next, useTranslation as useLibraryTranslation } from 'react-i18next';
import { deviceLanguage, tellTextLanguage } from '#/platform/device';
import { setOwnTexts } from '#/platform/ownTexts';
import { settings } from '#/platform/settings';
import { storage } from '#/platform/storage/storage';
import translationsEn from './en';
import translationsSv from './sv';

export { RichText } from './RichText';

type Paths<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string ? Key : `${Key}.${Paths<Table[Key]>}`;
}[keyof Table & string];

/** Every text of the app, by its dotted path. */
export type TextKey = Paths<typeof translationsEn>;

type Values = Record<string, string | number | null | undefined>;

export interface Translate {
  (key: TextKey, values?: Values): string;
  /**
   * For keys that end in an id or a status from the service: a word that the tables lack gives the fallback. That may
   * stand in second place where the text has no placeholders.
   */
  dynamic: (key: string, values?: Values | string, fallback?: string) => string;
}

export const STORE_LANGUAGE_KEY = 'settings.lang';

/** Without it the library would show the placeholder itself. A value that is known to be missing is no mistake. */
function leaveOut(text: string, [, name]: RegExpExecArray, values?: object) {
  if (__DEV__ && !(name.trim() in { ...values })) console.warn(`No value for ${name} in "${text}"`);
  return '';
}

i18next.use(initReactI18next).init({
  resources: { en: { translation: translationsEn }, sv: { translation: translationsSv } },
  lng: 'sv',
  fallbackLng: 'sv',
  interpolation: {
    escapeValue: false,
    defaultVariables: { clubPortal: settings.clubPortalUrl, portal: settings.admissionsPortalName },
  },
  missingInterpolationHandler: leaveOut,
  initAsync: false,
  react: { useSuspense: false },
});

/** One form for exactly one, the other for every other count, in both languages alike. */
function pluralKey(key: string, lng: string, values?: Values) {
  const plural = `${key}_plural`;
  return values?.count !== undefined && values.count !== 1 && i18next.exists(plural, { lng }) ? plural : key;
}

const translators: Record<string, Translate> = {};

/** A function of its own for each language: a screen redraws when the function that it was given changes. */
function translatorFor(lng: string): Translate {
  const translate = (key: string, values?: Values) =>
    i18next.t(pluralKey(key, lng, values), { ...values, lng }) as string;
  const dynamic = (key: string, valuesOrFallback?: Values | string, fallback = '') => {
    if (typeof valuesOrFallback === 'string') return dynamic(key, undefined, valuesOrFallback);
    return i18next.exists(key, { lng }) ? translate(key, valuesOrFallback) : fallback;
  };
  translators[lng] ??= Object.assign(translate, { dynamic });
  return translators[lng];
}

export const getLanguage = () => i18next.language;

/** For code that is no component; a component takes `t` from `useTranslation`, which redraws it. */
export const t: Translate = Object.assign(
  (key: TextKey, values?: Values) => translatorFor(getLanguage())(key, values),
  {
    dynamic: (...args: Parameters<Translate['dynamic']>) => translatorFor(getLanguage()).dynamic(...args),
  },
);

setOwnTexts((key) => t(`platform.${key}`));

export function useTranslation() {
  const { i18n } = useLibraryTranslation();
  const language = i18n.language;
  return { t: translatorFor(language), language };
}

export type Translation = ReturnType<typeof useTranslation>;

export async function setLanguage(language: string) {
  await i18next.changeLanguage(language);
  tellTextLanguage(language === 'en' ? 'en' : 'sv');
  await storage.setItem(STORE_LANGUAGE_KEY, language).catch(() => undefined);
}

/** Of two texts that the service has sent, the one in that language, or the other where it has only that. */
export const pickText = (language: string, swedish: string | null | undefined, english: string | null | undefined) =>
  (language === 'sv' ? swedish || english : english || swedish) ?? '';

/** The language chosen last, or the device's own at the first start: Swedish where the app doesn't speak it. */
export async function initLanguage() {
  try {
    const chosen = await storage.getItem(STORE_LANGUAGE_KEY);
    await setLanguage((chosen || deviceLanguage()) === 'en' ? 'en' : 'sv');
  } catch {
    // Setting the device's language here would write over the choice that could not be read.
  }
}
