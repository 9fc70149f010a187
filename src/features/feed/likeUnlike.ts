import type { RequestCallback } from '#/core/actions';
import { dispatch } from '#/core/store';
import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { LikeActions } from './actions';
import type { EntityTarget } from './types';

const tellFailure: RequestCallback<unknown> = (error) => {
  if (error) showAlert(t('general.text.error'), t('general.error.generalBackendError'));
};

/** Turns the student's like around, from any component. It shows at once, and is taken back if the service refuses. */
export function likeUnlike({ userLiked, entityId, entityType }: EntityTarget & { userLiked?: boolean }) {
  const change = userLiked ? LikeActions.onDeleteLikeRequest : LikeActions.onCreateLikeRequest;
  dispatch(change({ entityId, entityType }, tellFailure));
}
