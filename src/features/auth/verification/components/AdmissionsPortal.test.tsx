import { act, useState } from 'react';
import { drawPage } from '#/core/testing/drawPage';
import { setLanguage } from '#/i18n';
import type { WebViewProps } from '#/platform/pages/WebView.types';
import { showAlert } from '#/platform/window/alert';
import { AdmissionsPortal } from './AdmissionsPortal';

let view: WebViewProps;
const scripts: string[] = [];

jest.mock('#/platform/pages/WebView', () => ({
  WebView: (props: WebViewProps) => {
    view = props;
    const handle = { injectJavaScript: (code: string) => scripts.push(code) };
    (props.webViewRef as { current: unknown }).current = handle;
    return null;
  },
}));

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

const portal = 'http://localhost/portal/se';
const fetched = jest.fn();

function Host(options: { startOverAfterLogout?: boolean; universityName?: string }) {
  const [message, setMessage] = useState('');
  return (
    <AdmissionsPortal onFetchedHTML={fetched} loadingMessage={message} setLoadingMessage={setMessage} {...options} />
  );
}

const isCovered = () => document.querySelector('[role="progressbar"]') !== null;
const lastScript = () => scripts.at(-1) ?? '';

async function load(address: string) {
  scripts.length = 0;
  await act(async () => view.onLoadStart?.(address));
  await act(async () => view.onLoadEnd?.(address));
}

beforeAll(() => setLanguage('en'));
beforeEach(() => jest.clearAllMocks());

test('from the sign-in to the markup of the credentials page', async () => {
  await drawPage(<Host />);
  expect(isCovered()).toBe(true);
  await load(`${portal}/login`);
  expect(isCovered()).toBe(false);

  // Whoever signs in by hand also chooses the university by hand.
  await load(`${portal}/loginViaStudentPortal`);
  expect(scripts).toEqual([]);
  await load('https://idp.example.edu/login');
  expect(isCovered()).toBe(false);
  await act(async () => view.onMessage?.('<p>From somebody else</p>'));
  expect(fetched).not.toHaveBeenCalled();

  await load(`${portal}/mypages`);
  expect(document.body.textContent).toContain('Verifying...');
  expect(lastScript()).toContain(`location.href = "${portal}/mypages/credentials/academic"`);

  await load(`${portal}/mypages/verifycontactinfo`);
  expect(lastScript()).toContain('verifycontactinfo');

  await load(`${portal}/mypages/credentials/academic`);
  expect(lastScript()).toContain('logout');
  await act(async () => view.onMessage?.('<html></html>'));
  // Whoever gets the markup closes the view: before the logout the next student on this phone would be signed in.
  expect(fetched).not.toHaveBeenCalled();

  await load(`${portal}/logoutShib`);
  expect(fetched).toHaveBeenCalledWith('<html></html>');
  expect(scripts).toEqual([]);
  expect(isCovered()).toBe(true);
});

test.each([
  ['shows something else', async () => view.onMessage?.('')],
  ['is silent', async () => jest.advanceTimersByTime(30_000)],
])('a portal that %s after the sign-in is no student without courses', async (_, happens) => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'setImmediate', 'nextTick'] });
  try {
    await drawPage(<Host />);
    await load(`${portal}/mypages`);
    await load(`${portal}/mypages/credentials/academic`);
    expect(isCovered()).toBe(true);
    await act(happens);
    expect(isCovered()).toBe(false);
    expect(showAlert).toHaveBeenCalledTimes(1);
    await act(async () => view.onMessage?.('<html></html>'));
    await act(async () => jest.advanceTimersByTime(60_000));
    expect(fetched).not.toHaveBeenCalled();
  } finally {
    jest.useRealTimers();
  }
});

test('an address that only resembles one of the portal is left alone', async () => {
  await drawPage(<Host />);
  await load(`${portal}/mypages/`);
  expect(scripts).toEqual([]);
});

test('a university that sends the student back is left to the student', async () => {
  await drawPage(<Host universityName="Umeå universitet" />);
  await load(`${portal}/login`);
  expect(lastScript()).toContain('loginViaStudentPortal');
  await load(`${portal}/loginViaStudentPortal`);
  expect(lastScript()).toContain('Umeå universitet');
  expect(isCovered()).toBe(true);
  for (const page of ['login', 'loginViaStudentPortal']) {
    await load(`${portal}/${page}`);
    expect(scripts).toEqual([]);
    expect(isCovered()).toBe(false);
  }
});

test('a portal that can’t be reached is not covered, and the next try goes on by itself', async () => {
  await drawPage(<Host universityName="eduID" />);
  await act(async () => view.onLoadFail?.());
  expect(isCovered()).toBe(false);
  await load(`${portal}/login`);
  expect(lastScript()).toContain('login_eduid');
  expect(isCovered()).toBe(true);
});

test('ready for another attempt after the logout', async () => {
  await drawPage(<Host startOverAfterLogout />);
  await load(`${portal}/mypages`);
  await load(`${portal}/logoutShib`);
  expect(lastScript()).toContain(`"${portal}/login"`);
  await load(`${portal}/login`);
  expect(isCovered()).toBe(false);
});
