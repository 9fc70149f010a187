import { emitter } from '#/core/emitter';
import { dispatch, getState } from '#/core/store';
import { UserActions } from '#/features/profile/actions';
import { getLanguage } from '#/i18n';

/**
 * The service says some words itself, such as those of the student's record and of posts. It has to know the language
 * of the app, and both are fetched anew once it does.
 */
export function tellLanguage() {
  const language = getLanguage();
  const { instance } = getState().authentication;
  if (!instance?.authToken || instance.language === language) return;
  dispatch(
    UserActions.onSetLanguageRequest(language, (error) => {
      if (error) return;
      // Changed again meanwhile.
      if (getLanguage() !== language) return tellLanguage();
      dispatch(UserActions.onGetCurrentUserRequest());
      emitter.emit('languageTold');
    }),
  );
}
