import { getState } from '../store';
import type { ApiResponse, LossProof } from './apiClient';
import { RequestError } from './RequestError';

// A phone's connection drops for seconds at a time. Whoever is paying hears of that only once it has lasted.

const PATIENCE_MS = 10_000;
const FIRST_PAUSE_MS = 500;

const student = () => getState().authentication.instance?.studentId;

/** Asks again and again until there is an answer, for ten seconds at most. */
export async function untilHeard<Answer>(ask: () => Promise<Answer>, signal?: AbortSignal): Promise<Answer> {
  const end = Date.now() + PATIENCE_MS;
  const asker = student();
  for (let pause = FIRST_PAUSE_MS; ; pause += FIRST_PAUSE_MS) {
    try {
      return await ask();
    } catch (error) {
      if (!(error instanceof RequestError) || error.isFinal || Date.now() + pause > end) throw error;
      await new Promise((resolve) => setTimeout(resolve, pause));
      // Nobody waits for it any more, or it would be said in the next student's name.
      if (signal?.aborted || student() !== asker) throw error;
    }
  }
}

/** The same for a call to the service that can be made twice. */
export const untilAnswered = <Answer>(send: () => Promise<ApiResponse<Answer>>, signal?: AbortSignal) =>
  untilHeard(send, signal) as Promise<LossProof<Answer>>;

/**
 * Sends what must not be done twice, as a charge. Where it fails, `look` tells how things stand by now, or nothing where
 * that can't be asked: what is done is the answer, whoever has done it, and what has never arrived is sent once more.
 */
export async function untilDone<Answer>(
  send: () => Promise<ApiResponse<Answer>>,
  look: () => Promise<Answer | undefined>,
  isDone: (now: Answer) => boolean,
): Promise<LossProof<Answer>> {
  for (let isLast = false; ; isLast = true) {
    try {
      return (await send()) as LossProof<Answer>;
    } catch (error) {
      const now = await look();
      if (now && isDone(now)) return { status: 200, data: now } as LossProof<Answer>;
      if (!now || isLast || (error as RequestError).isFinal) throw error;
    }
  }
}
