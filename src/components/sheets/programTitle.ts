import { pickText } from '#/i18n';

interface Titles {
  titleSv?: string | null;
  titleEn?: string | null;
}

/** A programme's name in the language of the app, or in the other one where it has only that. */
export const programTitle = ({ titleSv, titleEn }: Titles, language: string) => pickText(language, titleSv, titleEn);
