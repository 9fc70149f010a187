import { act } from 'react';
import { Alert, AppState, Linking, Platform } from 'react-native';
import { create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer';
import { answerLast, linksOverPage } from '../../scripts/phones/modals';
import { startService } from '../../service/server';

let service: Awaited<ReturnType<typeof startService>>;
let app: ReactTestRenderer;

beforeAll(async () => {
  service = await startService({ quiet: true });
  // Read when the app's code loads, so nothing of it is imported above.
  process.env.EXPO_PUBLIC_SERVICE_ORIGIN = service.origin;
});
afterAll(async () => {
  await act(async () => app.unmount());
  await service.close();
});

async function until(happens: () => boolean, what = String(happens)) {
  for (let tries = 0; tries < 300; tries++) {
    await new Promise((resolve) => setTimeout(resolve, 100));
    if (happens()) return;
  }
  throw new Error(`Never came true: ${what}`);
}
const shown = (text: string) => until(() => app.root.findAll(({ children }) => children.includes(text)).length > 0);

function openLink(link: string) {
  const url = link.includes(':') ? link : `zeltora://${link}`;
  for (const [, hear] of jest.mocked(Linking.addEventListener).mock.calls) hear({ url });
}

const rest = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const textOf = (part: ReactTestInstance | string): string =>
  typeof part === 'string' ? part : (part.props.accessibilityLabel ?? part.children.map(textOf).join(''));

const modals = () => app.root.findAll(({ type }) => String(type) === 'RCTModalHostView');

/** Of several with that name the one on top. */
async function press(name: string) {
  const found = () =>
    app.root
      .findAll(({ type, props }) => typeof type === 'string' && props.onClick)
      .filter((it) => textOf(it) === name);
  await until(() => found().length > 0, name);
  found()
    .at(-1)
    ?.props.onClick({ stopPropagation() {} });
  await rest(600);
}

const nothingOnTop = () => until(() => modals().length + linksOverPage().length === 0);

/** From a sheet in a form, in a modal of its own, and on a page: one picture is given up and one chosen. */
async function expectPictures() {
  // Who has begun something gives it up.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => buttons?.at(-1)?.onPress?.());
  const { push } = await import('#/core/navigation/navigationRef');
  // The page, the way to the sheet, and the ways out without a picture and with one.
  const places: [() => void, string[], string[], string[]][] = [
    [() => {}, ['Write a post', 'Add image'], ['Close', 'Close'], ['Close']],
    [() => push('Gallary', { userId: 1, name: '' }), ['Add'], ['Close'], ['Cancel']],
    [() => openLink(`Chat/${service.world.chat.groups[0].id}`), ['Add a picture'], ['Close'], ['Remove the picture']],
  ];
  for (const [go, way, ...waysOut] of places) {
    go();
    await rest(1000);
    for (const [index, wayOut] of waysOut.entries()) {
      for (const name of [...way, 'Open gallery']) await press(name);
      const assets = index ? [{ uri: 'file:///picture.jpg', width: 10, height: 10 }] : null;
      answerLast({ canceled: !assets, assets });
      await rest(1000);
      for (const name of wayOut) await press(name);
      await nothingOnTop();
    }
  }
}

/** A picker lies over a chat's sheet, and the chat goes: by a link, and because the student is no longer in it. */
async function expectWayOut() {
  const chat = service.world.chat.groups[0];
  const lose = async () => {
    chat.studentIds = [];
    for (const state of ['background', 'active'] as const) {
      for (const [, change] of jest.mocked(AppState.addEventListener).mock.calls) change(state);
      await rest(100);
    }
  };
  for (const [leave, text] of [
    [() => openLink('Feed'), 'Your zelEvents...'],
    [lose, 'This is no longer there, or no longer open to you'],
  ] as const) {
    openLink(`Chat/${chat.id}`);
    await rest(1000);
    for (const name of ['Add a picture', 'Open gallery']) await press(name);
    await leave();
    await rest(1000);
    answerLast({ canceled: true, assets: null });
    await shown(text);
    await nothingOnTop();
  }
}

const EMAIL = 'asa.sjoberg@student.example';
const OLDER_LINK = `zeltora://UseMagicLink/login/${EMAIL}/refused`;
const { ExpoBadgeModule, ExpoPushTokenManager, ExpoNotificationPresenter } = globalThis.expo.modules;

// The first run translates the toolkit's code, which takes a minute or more.
test('a mailed link signs in, allowed pushes begin, sheets give pictures, and one reaches a chat', async () => {
  const setBadge = jest.spyOn(ExpoBadgeModule, 'setBadgeCountAsync');
  const { AppRoot } = await import('./AppRoot');
  app = create(<AppRoot />);
  await shown('Create account');

  await fetch(`${service.origin}/api/auth/student/email/signIn`, { method: 'POST', body: JSON.stringify(EMAIL) });
  const url = service.world.accounts.mails[0].phoneLink;
  // An older link had started the app, and was refused.
  jest.mocked(Linking.getInitialURL).mockResolvedValue(OLDER_LINK);
  openLink(url);
  await shown('Your zelEvents...');
  // A badge of 0 would clear the pushes that are still to be read.
  await until(() => setBadge.mock.calls.length > 0);
  expect(setBadge.mock.calls[0][0]).toBeGreaterThan(0);

  // Back from the phone's settings.
  const { getState } = await import('#/core/store');
  expect(getState().pushNotification.deviceToken).toBe('');
  for (const [, change] of jest.mocked(AppState.addEventListener).mock.calls) change('active');
  await until(() => getState().pushNotification.deviceToken === 'token');

  const { ask } = await import('#/core/requests/ask');
  const { ChatActions } = await import('#/features/chat/actions');
  const message = await ask(ChatActions.onCreateChatMessageWithImageRequest, {
    chatGroup: { chatGroupId: service.world.chat.groups[0].id },
    content: '',
    chatMessageHash: 'picture',
    student: { studentId: 1 },
    image: { uri: 'file:///picture.jpg', type: 'image/jpeg', name: 'picture.jpg' },
  });
  expect(message).toMatchObject({ attachmentUrl: expect.any(String) });

  await press('Write a post');
  openLink('SingleZelEvent/1');
  await nothingOnTop();
  openLink('Feed');
  await rest(1000);
  await expectPictures();
  await expectWayOut();
}, 300_000);

test('whoever was signed in still is after a new start, and so is a begun payment; a sign-out ends the pushes', async () => {
  const payment = { key: { provider: 'SUMUP' as const, checkoutId: 'checkout' }, subject: { orderId: 7 } };
  const { PaymentActions } = await import('#/features/payments/actions');
  (await import('#/core/store')).dispatch(PaymentActions.onKeepPaymentSuccess({ purchase: 'ORDER-7', payment }));
  await rest(500);

  // The phone has ended the app: nothing is there but what the phone has kept.
  await act(async () => app.unmount());
  jest.resetModules();
  if (Platform.OS === 'android') {
    // It gives the older link at each start once more.
    jest.mocked((await import('react-native')).Linking.getInitialURL).mockResolvedValue(OLDER_LINK);
  }
  const { AppRoot } = await import('./AppRoot');
  app = (await import('react-test-renderer')).create(<AppRoot />);
  await shown('Your zelEvents...');
  const { dispatch, getState } = await import('#/core/store');
  expect(getState().payment.begun).toEqual({ 'ORDER-7': payment });

  const stopPushes = jest.spyOn(ExpoPushTokenManager, 'unregisterForNotificationsAsync');
  const clearPushes = jest.spyOn(ExpoNotificationPresenter, 'dismissAllNotificationsAsync');
  const { AuthenticationActions } = await import('#/features/auth/actions');
  dispatch(AuthenticationActions.onResetRequest());
  await shown('Create account');
  expect(stopPushes).toHaveBeenCalled();
  expect(clearPushes).toHaveBeenCalled();

  const { initialLink } = await import('#/platform/pages/links');
  if (Platform.OS === 'android') expect(await initialLink()).toBeNull();
}, 60_000);
