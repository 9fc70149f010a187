/*
 * Exercises the platform modules for payments, pictures, sharing, sign-in, pushes, codes and dates
 * through their native calls. The payment rows share one mounted `PaymentProviders`, reached
 * through `payments`. Where a call brings up a sheet, the test starts it, waits until the sheet is
 * there, answers it and only then awaits the result.
 */
import { act } from 'react';
import { Platform } from 'react-native';
import { create, type ReactTestRenderer } from 'react-test-renderer';
import { answerLast, linksOverPage } from '../../scripts/phones/modals';
import type { Payments } from './payments/payments.types';

// Calls that the start of the whole app doesn't make. What no phone takes fails each test (see scripts/phones/signatures.js).

const PROVIDERS = ['facebook', 'google', 'apple'] as const;

let payments: Payments;

beforeAll(async () => {
  Object.assign(process.env, {
    EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY: 'pk_test_1',
    EXPO_PUBLIC_STRIPE_MERCHANT_ID: 'merchant.zeltora',
    EXPO_PUBLIC_FACEBOOK_APP_ID: '1',
    EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID: 'phone',
    EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: 'phone',
    EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: 'service',
  });
  // Loaded here and not at the top, because a static import would run before this hook, and
  // `buildSettings` takes the variables as they are when it is called.
  const { PaymentProviders, usePayments } = await import('./payments/payments');
  // Hooks work only inside a component, so this one carries the value out of the provider to the
  // tests.
  function Buyer() {
    payments = usePayments();
    return null;
  }
  await act(async () => {
    create(
      <PaymentProviders stripeAccountId="acct_1">
        <Buyer />
      </PaymentProviders>,
    );
  });
});

/**
 * Looks every 50 ms and has no limit of its own: a condition that never comes true ends in the
 * runner's timeout.
 */
const until = async (happens: () => boolean) => {
  while (!happens()) await new Promise((resolve) => setTimeout(resolve, 50));
};

const pay = () => payments.payWithSheet({ provider: 'STRIPE', clientSecret: 'pi_1_secret_2' });
const photo = { uri: 'file:///photo.heic', width: 3000, height: 2000, fileName: 'IMG_1.HEIC' };

// Each row has a name, the call, the answer to its sheet and the expected result. An answer
// without an error counts as 'paid'.
test.each([
  ['a payment', pay, {}, 'paid'],
  ['a payment that is given up', pay, { error: { code: 'Canceled' } }, 'cancelled'],
  ['a payment that fails', pay, { error: { code: 'Failed' } }, 'failed'],
  [
    'a photo',
    async () => (await import('./pictures/imagePicker')).pickImage({ source: 'camera', crop: true, base64: true }),
    { canceled: false, assets: [photo] },
    expect.objectContaining({ uri: 'file:///saved.jpg', base64: 'AQID' }),
  ],
  ['a shared picture', async () => (await import('./pages/share')).shareView(1 as never, 'Title'), null, undefined],
])('%s, by a sheet of the phone’s', async (_name, ask, answer, expected) => {
  // Not awaited yet: the call settles only after the answer below, so waiting here would never
  // end.
  const result = ask();
  await until(() => linksOverPage().at(-1) === 'there');
  answerLast(answer);
  expect(await result).toEqual(expected);
  // The sheet must be gone before the next row starts, or that row could take it for its own.
  await until(() => linksOverPage().length === 0);
});

test('a link that leads back from a bank', async () => {
  const { returnToPayment } = await import('./payments/payments');
  expect(returnToPayment('zeltora://stripe-redirect?payment_intent=pi_1')).toBe(true);
});

// Apple's sign-in is tried on iOS only; elsewhere `slice(0, 2)` leaves Facebook and Google.
test.each(Platform.OS === 'ios' ? PROVIDERS : PROVIDERS.slice(0, 2))('a sign-in with %s', async (provider) => {
  // Google gives its token only in exchange for a code.
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ access_token: 'access', id_token: 'id' }));
  const { signInWith } = await import('./signIn/socialSignIn');
  // For Google the expected token is the `id_token` of the mocked reply, not its `access_token`.
  const token = { facebook: 'token', google: 'id', apple: 'code' }[provider];
  expect(await signInWith(provider)).toMatchObject({ provider, token });
});

test('a push, while the app is in front and while it is away', async () => {
  const { ExpoNotificationsHandlerModule, ExpoTaskManager } = globalThis.expo.modules;
  const show = jest.spyOn(ExpoNotificationsHandlerModule, 'handleNotificationAsync');
  const finish = jest.spyOn(ExpoTaskManager, 'notifyTaskFinishedAsync');
  const { onPushInBackground } = await import('./push');
  const hear = jest.fn(async () => undefined);
  // Registered before the events are sent, so that `hear` is in place when the background push
  // arrives.
  onPushInBackground(hear);

  const request = { identifier: '1', content: { data: { object: '{}' } }, trigger: null };
  ExpoNotificationsHandlerModule.emit('onHandleNotification', { id: '1', notification: { request } });
  const executionInfo = { eventId: '1', taskName: 'push' };
  ExpoTaskManager.emit(ExpoTaskManager.EVENT_NAME, { data: { data: { object: '{}' } }, error: null, executionInfo });
  // The two events end apart: the one in front in `handleNotificationAsync`, the background task
  // in `notifyTaskFinishedAsync`. Both must have happened before the check.
  await until(() => show.mock.calls.length > 0 && finish.mock.calls.length > 0);
  expect(hear).toHaveBeenCalledWith('{}');
});

test('the camera that reads codes, and the dialogs for a date and a time', async () => {
  const { QrScanner } = await import('./codes/QrScanner');
  const { DateTimePicker } = await import('./window/DateTimePicker');
  const onChange = jest.fn();
  let drawn: ReactTestRenderer | undefined;
  await act(async () => {
    drawn = create(
      <>
        <QrScanner active onRead={() => {}} />
        <DateTimePicker mode="datetime" value={new Date()} maximumDate={new Date()} onChange={onChange} />
      </>,
    );
    // Leaves time for the camera permission to arrive; until then the scanner draws an empty view
    // and the search below would find nothing.
    await new Promise((resolve) => setTimeout(resolve, 100));
  });
  const { root } = drawn as ReactTestRenderer;
  expect(root.findAll(({ props }) => props?.barcodeScannerSettings).length).toBeGreaterThan(0);
  if (Platform.OS === 'ios') return;
  // The scanner shows its camera by now and so has no button of its own; the first one found is
  // the date picker's.
  root.findAll(({ props }) => props?.accessibilityRole === 'button' && props.onPress)[0].props.onPress();
  await until(() => onChange.mock.calls.length > 0);
});
