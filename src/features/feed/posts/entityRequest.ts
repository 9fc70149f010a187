import type { UnknownAction } from '@reduxjs/toolkit';
import type { RequestCallback } from '#/core/requests/actions';
import { CompanyActions } from '#/features/education/actions';
import { UserActions } from '#/features/profile/actions';
import { CommentActions, InspirationActions } from '../actions';
import type { EntityTarget } from '../types';

/** Asks for one post, picture or comment. An Instagram post comes with a feed only: there is none to be made. */
export function entityRequest(
  { entityType, entityId }: EntityTarget,
  cb?: RequestCallback<unknown>,
): UnknownAction | undefined {
  switch (entityType) {
    case 'STUDENT_POST':
      return UserActions.onGetStudentPostRequest({ studentPostId: entityId }, cb);
    case 'COMPANY_POST':
      return CompanyActions.onGetCompanyPostRequest({ companyPostId: entityId }, cb);
    case 'INSPIRATION':
      return InspirationActions.onGetInspirationRequest({ inspirationId: entityId }, cb);
    case 'COMMENT':
      return CommentActions.onGetCommentRequest({ commentId: entityId }, cb);
  }
}
