import type { ButtonSlideUpItem } from '#/components/sheets/ButtonSlideUp';
import { askBefore } from '#/core/askBefore';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { ZelNowActions } from '../actions';
import type { EntityTarget } from '../types';

/** Reports what somebody else wrote or showed; once that is done the button only says so. */
export function useReportButton(target: EntityTarget, hasReported = false): ButtonSlideUpItem {
  const { t } = useTranslation();
  const [send, loading] = useSend(ZelNowActions.onReportStudentPostRequest);
  if (hasReported) return { isStatus: true, type: 'yellow', text: t('zelClub.hasReportedPost') };

  // The service insists on a reason, but the app asks for none.
  const report = () => send({ ...target, text: 'dummy' });
  const askFirst = () =>
    askBefore(t('zelClub.verifyReportPostTitle'), t('zelClub.verifyReportPostBody'), report, t('zelClub.reportPost'));
  return { text: t('zelClub.reportPost'), loading, onPress: askFirst };
}
