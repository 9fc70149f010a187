import { LanguageSelectInput } from '#/components/inputs/LanguageSelectInput';
import { SUPPORTED_LANGUAGES } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { UserActions } from '#/features/profile/actions';
import { setLanguage, useTranslation } from '#/i18n';

interface Props {
  darkMode?: boolean;
  /** Just the flag. */
  mini?: boolean;
}

/** Changes the language of the app, and of a signed-in student's record. */
export function LanguageSelector({ darkMode = false, mini = false }: Props) {
  const { t, language } = useTranslation();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector((state) => Boolean(state.authentication.instance?.authToken));

  const select = async ([picked]: (string | number)[]) => {
    const code = String(picked);
    await setLanguage(code);
    if (isSignedIn) dispatch(UserActions.onSetLanguageRequest(code));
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
