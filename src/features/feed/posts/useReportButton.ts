import { useState } from 'react';
import type { ButtonSlideUpItem } from '#/components/sheets/ButtonSlideUp';
import { useAppDispatch } from '#/core/hooks';
import { tellFailure } from '#/core/tellFailure';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { ZelNowActions } from '../actions';
import type { EntityTarget } from '../types';

/** Reports what somebody else wrote or showed; once that is done the button only says so. */
export function useReportButton(target: EntityTarget, hasReported = false): ButtonSlideUpItem {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);
  if (hasReported) return { isStatus: true, type: 'yellow', text: t('zelClub.hasReportedPost') };

  const report = () => {
    setLoading(true);
    dispatch(
      // The service insists on a reason, but the app asks for none.
      ZelNowActions.onReportStudentPostRequest({ ...target, text: 'dummy' }, (error) => {
        setLoading(false);
        tellFailure(error);
      }),
    );
  };
  const askFirst = () =>
    showAlert(t('zelClub.verifyReportPostTitle'), t('zelClub.verifyReportPostBody'), [
      { text: t('general.actions.cancel'), style: 'cancel' },
      { text: t('zelClub.reportPost'), style: 'destructive', onPress: report },
    ]);
  return { text: t('zelClub.reportPost'), loading, onPress: askFirst };
}
