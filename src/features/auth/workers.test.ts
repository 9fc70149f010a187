import type { UnknownAction } from '@reduxjs/toolkit';
import { createRunner } from '#/core/requests/runner';
import { createStore, type Reducers, setAppStore } from '#/core/store';
import { AuthenticationActions } from './actions';
import { authenticationReducer } from './authenticationSlice';
import { authenticationWorkers } from './workers';

test.each([
  [200, true],
  [400, undefined],
])('answered %i, the password for the portal stays with its request', async (status, verified) => {
  globalThis.fetch = jest.fn(async () => ({ ok: status < 300, status, text: async () => '' })) as never;
  const actions: UnknownAction[] = [];
  const witness = (_: unknown, action: UnknownAction) => actions.push(action);
  const reducers = { authentication: authenticationReducer, witness } as unknown as Reducers;
  const store = createStore(reducers, createRunner(authenticationWorkers));
  setAppStore(store);
  await new Promise((resolve) =>
    store.dispatch(AuthenticationActions.onVerifyStudentRequest({ username: 'asa', password: 'hemligt' }, resolve)),
  );
  expect(store.getState().authentication.instance?.verified).toBe(verified);
  const request = actions.findIndex(({ type }) => type === AuthenticationActions.onVerifyStudentRequest.type);
  expect(actions.length).toBeGreaterThan(request + 1);
  expect(JSON.stringify(actions.slice(request + 1))).not.toContain('hemligt');
});
