/*
 * Turns a target's kind into the request that fetches it and hands that to `useLoad` with a key
 * for the target. `requestFor` serves twice: without a callback its result only tells whether the
 * kind can be asked for, with one it is the action that carries the answer back.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { RequestCallback } from '#/core/requests/actions';
import { ID } from '#/core/requests/actionTypes';
import { useLoad } from '#/core/useLoad';
import { CompanyActions } from '#/features/education/actions';
import { UserActions } from '#/features/profile/actions';
import { CommentActions, InspirationActions } from '../actions';
import type { EntityTarget } from '../types';

function requestFor({ entityType, entityId }: EntityTarget, cb?: RequestCallback<unknown>): UnknownAction | undefined {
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

/** `useLoad` for one post, picture or comment. An Instagram post comes with a feed only: nobody can ask for it. */
export function useLoadEntity(target: EntityTarget, isShown?: boolean) {
  // A kind without a case, such as 'INSTAGRAM_POST', falls out of the switch as undefined. The key
  // is then null, and the cast below relies on `useLoad` not asking for an action under a null
  // key.
  const canAsk = requestFor(target) !== undefined;
  const key = canAsk ? ID(target) : null;
  return { canAsk, ...useLoad(key, (cb) => requestFor(target, cb) as UnknownAction, isShown) };
}
