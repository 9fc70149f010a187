import { askBefore } from '#/core/askBefore';
import type { StudentSmallDTO } from '#/features/profile/types';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

interface Removal {
  /** Everybody who runs the club, or promotes the event. */
  admins: (StudentSmallDTO | null | undefined)[];
  studentId: number;
  isClub: boolean;
  onRemove: () => void;
}

/** Asks before somebody loses a club or an event. The last one stays, or nobody could run it any more. */
export function confirmRemoveAdmin({ admins, studentId, isClub, onRemove }: Removal) {
  if (admins.length <= 1) {
    showAlert(t('SelectUserSlideUp.errorMessage'));
    return;
  }
  const name = admins.find((admin) => admin?.studentId === studentId)?.firstName ?? '';
  askBefore(
    t('general.actions.remove'),
    t(isClub ? 'SelectUserSlideUp.removeConfirmZelClub' : 'SelectUserSlideUp.removeConfirmZelEvent', { name }),
    onRemove,
  );
}
