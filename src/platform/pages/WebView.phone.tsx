import { act } from 'react';
import { Linking, NativeModules, Platform } from 'react-native';
import { create, type ReactTestRenderer } from 'react-test-renderer';
import { setOwnTexts } from '../ownTexts';
import { WebView } from './WebView';

const PAGE = 'https://uni.example/';

async function open(props: object = {}) {
  let drawn: ReactTestRenderer | undefined;
  await act(async () => {
    drawn = create(<WebView url={PAGE} {...props} />);
  });
  const { root } = drawn as ReactTestRenderer;
  /** What the system's own view tells, all at once. */
  const report = (events: Record<string, object>) =>
    act(async () => {
      const [view] = root.findAll(({ type }) => String(type) === 'RNCWebView');
      for (const [name, nativeEvent] of Object.entries(events))
        view.props[name]({ nativeEvent, persist() {}, isDefaultPrevented: () => false });
      await new Promise((resolve) => setTimeout(resolve, 10));
    });
  return { root, report };
}

test.each([
  [`${PAGE}next`, 'loads'],
  ['about:srcdoc', 'loads'],
  ['mailto:a@uni.example', 'opens'],
  ['bankid:///?autostarttoken=1', 'opens'],
  ['https://app.bankid.com/?autostarttoken=1&redirect=null', 'opens'],
  ['javascript:alert(1)', 'nothing'],
  ['file:///data/secret', 'nothing'],
  ['intent://x#Intent;end', 'nothing'],
])('%s: %s', async (url, happens) => {
  const decide = jest.fn();
  NativeModules.RNCWebViewModule.shouldStartLoadWithLockIdentifier = decide;
  // As phones answer for all that they were not told of beforehand.
  jest.mocked(Linking.canOpenURL).mockResolvedValue(false);
  const openUrl = jest.mocked(Linking.openURL).mockReset().mockResolvedValue(true);
  const { report } = await open();
  await report({ onShouldStartLoadWithRequest: { url, lockIdentifier: 1 } });
  expect(decide).toHaveBeenCalledWith(happens === 'loads', 1);
  expect(openUrl.mock.calls).toEqual(happens === 'opens' ? [[url]] : []);
});

test('a page that fails is told as nothing else, and can be tried again', async () => {
  setOwnTexts((key) => key);
  const [onLoadEnd, onLoadFail] = [jest.fn(), jest.fn()];
  const { root, report } = await open({ onLoadEnd, onLoadFail });
  const shown = () => root.findAll(({ children }) => children.includes('pageFailed')).length > 0;

  // Android says first that it is done.
  await report({ onLoadingFinish: { url: PAGE }, onLoadingError: { url: PAGE, code: -2 } });
  expect(shown()).toBe(true);
  expect(onLoadFail).toHaveBeenCalled();
  expect(onLoadEnd).not.toHaveBeenCalled();

  await act(async () => root.findByProps({ accessibilityRole: 'button' }).props.onPress());
  expect(shown()).toBe(false);
  await report({ onLoadingFinish: { url: PAGE } });
  expect(onLoadEnd).toHaveBeenCalledWith(PAGE);
});

// An iPhone keeps the view and loads its page again.
if (Platform.OS === 'android') {
  test('a view whose page the phone has ended makes room for a new one', async () => {
    const { root, report } = await open();
    const view = () => root.findAll(({ type }) => String(type) === 'RNCWebView')[0];
    const before = view();
    await report({ onRenderProcessGone: { didCrash: false } });
    expect(view() === before).toBe(false);
  });
}
