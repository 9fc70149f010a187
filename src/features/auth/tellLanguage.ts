import { dispatch, getState } from '#/core/store';
import { UserActions } from '#/features/profile/actions';
import { getLanguage } from '#/i18n';

/**
 * The service says some words itself, such as those of the student's record. It has to know the language of the app,
 * and the record is fetched anew once it does.
 */
export function tellLanguage() {
  const language = getLanguage();
  const { instance } = getState().authentication;
  if (!instance?.authToken || instance.language === language) return;
  dispatch(
    UserActions.onSetLanguageRequest(language, (error) => {
      if (error) return;
      if (getLanguage() === language) dispatch(UserActions.onGetCurrentUserRequest());
      // Changed again meanwhile.
      else tellLanguage();
    }),
  );
}
