/*
 * Runs profile actions through their real workers with fetch replaced, then compares the HTTP
 * method, address and decoded body with what is expected. One table covers addresses and JSON
 * bodies, and a separate test covers the form that carries a picture. Both rest on the same
 * helper, which picks the worker by the action's type just before sending.
 */
import type { RequestAction } from '#/core/requests/actions';
import { setAppStore } from '#/core/store';
import { UserActions } from './actions';
import { userWorkers } from './workers';

const picture = { uri: 'data:image/jpeg;base64,AA==', type: 'image/jpeg', name: 'me.jpg' };

/**
 * Installs a new fetch on each run, so calls from an earlier case are not counted. The store holds
 * an empty authentication, which is all the state these cases are given.
 */
async function sentBy({ type, params }: RequestAction) {
  setAppStore({ getState: () => ({ authentication: {} }) } as never);
  const calls: [string, { method: string; body?: unknown }][] = [];
  globalThis.fetch = jest.fn(async (address: string, init?: { method: string; body?: unknown }) => {
    // A fetch with an address alone is answered but not recorded, so calls[0] is the first one
    // made with options.
    if (init) calls.push([address, init]);
    return { ok: true, status: 200, text: async () => '{}', blob: async () => new Blob(['x']) };
  }) as never;
  // If no worker has this type nothing is sent, and taking calls[0] apart on the next line throws,
  // which fails the case.
  await userWorkers.find((route) => route.type === type)?.send(params, { signal: new AbortController().signal });
  const [address, { method, body }] = calls[0];
  // A form becomes a plain object of its fields, and a JSON body loses one layer of encoding:
  // '"5"' on the wire reads as '5'.
  const read =
    body instanceof FormData
      ? Object.fromEntries([...(body as unknown as Iterable<[string, unknown]>)])
      : body === undefined
        ? undefined
        : JSON.parse(body as string);
  return [method, address, read];
}

const change = { targetStudentId: 2, requesterStudentId: 1, currentBuddyRelation: 'BUDDY' } as never;

test.each<[RequestAction, string, string, unknown]>([
  [
    UserActions.onGetApprovedBuddiesRequest({ userId: 1, page: 2 }),
    'GET',
    '/api/student/current/getApprovedBuddies?size=20&page=2&sort=created,desc',
    undefined,
  ],
  [UserActions.onUnBuddyRequest(change), 'DELETE', '/api/student/deleteBuddy', { studentId: 2 }],
  [UserActions.onSetTakenToursRequest({ next: 5 }), 'POST', '/api/student/setTakenTours', '5'],
  [UserActions.onSetLanguageRequest('sv'), 'POST', '/api/student/setLanguage', 'sv'],
  [UserActions.onDeleteCurrentUserRequest({ reason: 'OTHER' }), 'DELETE', '/api/student/delete', 'OTHER'],
  [UserActions.onDeleteCurrentUserRequest(), 'DELETE', '/api/student/delete', undefined],
  [
    UserActions.onSetUserBaseInfoRequest({ expectedExam: 'VT2029', institutionId: 25, zelProgramId: -1 }),
    'POST',
    '/api/student/v3/setStudent',
    { expectedExam: 'VT2029', primaryInstitution: { institutionId: 25 } },
  ],
  [
    UserActions.onSetUserInfoRequest({ phone: '070', counties: [{ countyId: 3 }], zelProgram: { zelProgramId: 9 } }),
    'POST',
    '/api/student/v3/setStudent',
    { phone: '070', countyIds: [{ countyId: 3 }], zelProgram: { zelProgramId: 9 } },
  ],
  [
    UserActions.onSetNameRequest({ firstName: 'Åsa', lastName: 'Ek', image: {}, phone: '070' }),
    'POST',
    '/api/student/setStudentOnlyName',
    { firstName: 'Åsa', lastName: 'Ek' },
  ],
] as never)('%j', async (action, method, address, body) => {
  expect(await sentBy(action)).toEqual([method, address, body]);
});

test('a new picture goes out with the fields as a form', async () => {
  const saved = await sentBy(
    UserActions.onSetUserInfoRequest({
      image: picture,
      counties: [{ countyId: 3 }, { countyId: 7 }],
      companySearchable: false,
      studyPacePercentage: null,
    }) as never,
  );
  expect(saved).toEqual([
    'POST',
    '/api/student/v4/setStudentWithImage',
    expect.objectContaining({
      countyIds: '3,7',
      companySearchable: 'false',
      studyPacePercentage: '',
      phone: '',
      profilePicture: expect.any(Blob),
    }),
  ]);
  // objectContaining ignores extra fields, so the absence of this one needs its own check.
  expect(saved[2]).not.toHaveProperty('zelProgramId');
});
