import type { ActionReducerMapBuilder, Draft, UnknownAction } from '@reduxjs/toolkit';
import {
  COMMENT,
  COMPANY,
  FOLLOW,
  INSPIRATION,
  LIKE,
  USER,
  ZELCLUB,
  ZELEVENT,
  ZELNOW,
  ZELPRODUCT,
} from '#/core/requests/actionTypes';
import type { RequestError } from '#/core/requests/RequestError';
import type { EntityTarget } from './types';

type Params = Record<string, number | string>;

const own = ({ entityType, entityId }: Params): EntityTarget => ({ entityType: String(entityType), entityId });
const named =
  (entityType: string, id: string) =>
  (params: Params): EntityTarget => ({ entityType, entityId: params[id] });

/** What the requests are about that fail only where it is gone: others may miss something else. */
const TARGETS: Record<string, ((params: Params) => EntityTarget) | undefined> = {
  [USER.GET_STUDENT_POST_FAILURE]: named('STUDENT_POST', 'studentPostId'),
  [COMPANY.GET_POST_FAILURE]: named('COMPANY_POST', 'companyPostId'),
  [INSPIRATION.GET_FAILURE]: named('INSPIRATION', 'inspirationId'),
  [COMMENT.GET_FAILURE]: named('COMMENT', 'commentId'),
  [ZELCLUB.GET_FAILURE]: named('ZEL_CLUB', 'zelClubId'),
  [ZELEVENT.GET_FAILURE]: named('ZEL_EVENT', 'zelEventId'),
  [COMPANY.GET_FAILURE]: named('COMPANY', 'companyId'),
  [ZELPRODUCT.GET_OFFER_FAILURE]: named('PRODUCT_OFFER', 'productOfferId'),
  [ZELPRODUCT.GET_OFFER_EDIT_FAILURE]: named('PRODUCT_OFFER', 'productOfferId'),
  [ZELPRODUCT.GET_GROUP_EDIT_FAILURE]: named('PRODUCT_GROUP', 'productGroupId'),
  [LIKE.CREATE_FAILURE]: own,
  [FOLLOW.CREATE_FAILURE]: own,
  [COMMENT.CREATE_FAILURE]: own,
  [ZELNOW.REPORT_FAILURE]: own,
};

/**
 * What the service no longer has leaves every slice, and with it all lists and pages that show it. Comes after the
 * slice's own cases.
 */
export function handleGone<State>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  remove: (state: Draft<State>, target: EntityTarget) => void,
) {
  builder.addMatcher(
    ({ type, error }: UnknownAction) => type in TARGETS && (error as RequestError | undefined)?.isGone === true,
    (state, { type, params }: UnknownAction) => {
      const target = TARGETS[type]?.(params as Params);
      if (target) remove(state, target);
    },
  );
}
