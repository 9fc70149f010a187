/*
 * Defines the actions for asking the service what is unseen and for sending it an error report.
 * Each goes from request to success or failure, and the poll's answer feeds the numbers that the
 * status reducer keeps.
 */
import { failure, request, success } from '#/core/requests/actions';
import { STATUS } from '#/core/requests/actionTypes';

/**
 * Either list may be missing from an answer; the status reducer takes that as an empty list.
 */
export interface UnseenDTO {
  chatgroupIdsNotSeen?: number[];
  studentZelNotificationIdsNotSeen?: number[];
}

/** A failed payment step: its code, what was being paid, and what went wrong. */
export type ErrorReport = { code: string; message: unknown } & Record<string, unknown>;

export const StatusActions = {
  onStatusPollRequest: request<Record<string, never>, UnseenDTO>(STATUS.POLL_REQUEST),
  onStatusPollSuccess: success<UnseenDTO>(STATUS.POLL_SUCCESS),
  onStatusPollFailure: failure(STATUS.POLL_FAILURE),
  onLogErrorRequest: request<{ error: ErrorReport }>(STATUS.LOG_ERROR_REQUEST),
  onLogErrorSuccess: success(STATUS.LOG_ERROR_SUCCESS),
  onLogErrorFailure: failure(STATUS.LOG_ERROR_FAILURE),
};
