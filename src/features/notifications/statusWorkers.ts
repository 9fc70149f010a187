import { apiClient } from '#/core/requests/apiClient';
import { orFailed } from '#/core/requests/lostAnswers';
import { RequestError } from '#/core/requests/RequestError';
import { workers } from '#/core/requests/workers';
import { type ErrorReport, StatusActions, type UnseenDTO } from './statusActions';

/** Never the request, its headers or the token: only what tells failures apart. Payment sheets give plain records. */
function readable({ message: cause, ...report }: ErrorReport) {
  const { message, ...known } = Object(cause) as { message?: unknown; code?: unknown; status?: unknown };
  const { responseStatus: status, responseCode: code } =
    cause instanceof RequestError ? cause : { responseStatus: known.status, responseCode: known.code };
  return JSON.stringify({ ...report, message: { status, code, text: String(message ?? cause) } });
}

export const statusWorkers = workers(StatusActions, {
  onStatusPollRequest: (_, { signal }) => apiClient.get<UnseenDTO>('/api/status/app/v3/poll', { signal }),
  // The service stores the report as one text, in which it expects single quotes.
  onLogErrorRequest: ({ error }) =>
    orFailed(() => apiClient.post('/api/app/logError', JSON.stringify(readable(error).replace(/\\?"/g, "'")))),
});
