import { apiClient } from '#/core/requests/apiClient';
import { RequestError } from '#/core/requests/RequestError';
import { createRunner } from '#/core/requests/runner';
import { createStore, setAppStore } from '#/core/store';
import { rootWorkers } from '#/shell/rootWorkers';
import { rootReducers } from '#/shell/slices';

export interface Call {
  path: string;
  /** What was sent along. */
  body: unknown;
  answer: (data: unknown) => Promise<void>;
  /** Without a status the connection is lost. */
  refuse: (status?: number, data?: string) => Promise<void>;
}

const flush = () => new Promise<void>((resolve) => setTimeout(resolve));

/** The app's store over a service that answers each call when, and with what, the test says. */
export function slowService() {
  const calls: Call[] = [];
  for (const method of ['get', 'post', 'delete'] as const) {
    jest.spyOn(apiClient, method).mockImplementation(
      (...[path, sent]: [string, ...unknown[]]) =>
        new Promise((resolve, reject) => {
          const settle = async (act: () => void) => {
            await flush();
            act();
            await flush();
          };
          calls.push({
            path,
            body: method === 'delete' ? (sent as { data?: unknown })?.data : sent,
            answer: (data) => settle(() => resolve({ status: 200, data } as never)),
            refuse: (status, data = '') =>
              settle(() => reject(new RequestError('refused', status ? { status, data } : undefined))),
          });
        }),
    );
  }
  const store = createStore(rootReducers, createRunner(rootWorkers));
  setAppStore(store);
  /** The newest call to a path. */
  const call = (path: string) => calls.findLast((sent) => sent.path.includes(path)) as Call;
  return { store, call, calls };
}
