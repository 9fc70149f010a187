import { LanguageSelectInput } from '#/components/inputs/LanguageSelectInput';
import { SUPPORTED_LANGUAGES } from '#/core/constants';
import { setLanguage, useTranslation } from '#/i18n';
import { tellLanguage } from '../tellLanguage';

interface Props {
  darkMode?: boolean;
  /** Just the flag. */
  mini?: boolean;
}

/** Changes the language of the app, and of a signed-in student's record. */
export function LanguageSelector({ darkMode = false, mini = false }: Props) {
  const { t, language } = useTranslation();

  const select = async ([picked]: (string | number)[]) => {
    await setLanguage(String(picked));
    tellLanguage();
  };

  return (
    <LanguageSelectInput
      sliderHeader={t('languageSelector.title')}
      data={[...SUPPORTED_LANGUAGES]}
      // A phone in a third language shows the Swedish texts.
      value={[language === 'en' ? 'en' : 'sv']}
      setValue={select}
      darkMode={darkMode}
      mini={mini}
    />
  );
}
