import { apiClient } from '#/core/apiClient';
import { RequestError } from '#/core/RequestError';
import { workers } from '#/core/workers';
import { type ErrorReport, StatusActions, type UnseenDTO } from './statusActions';

/** Never the request, its headers or the token: only what tells the failure apart. */
function readable({ message, ...report }: ErrorReport) {
  const { responseStatus: status, responseCode: code } = message instanceof RequestError ? message : {};
  const text = message instanceof Error ? message.message : String(message);
  return JSON.stringify({ ...report, message: { status, code, text } });
}

export const statusWorkers = workers(StatusActions, {
  onStatusPollRequest: (_, { signal }) => apiClient.get<UnseenDTO>('/api/status/app/v3/poll', { signal }),
  // The service stores the report as one text, in which it expects single quotes.
  onLogErrorRequest: ({ error }) =>
    apiClient.post('/api/app/logError', JSON.stringify(readable(error).replaceAll('"', "'"))),
});
