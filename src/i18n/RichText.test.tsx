/*
 * Renders a real text of the app with numbered tags and checks that a change of language reaches
 * what is already on the page.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';
import { RichText, setLanguage } from './index';

test('numbered tags get their elements, in the language that is chosen', async () => {
  // Tells React that updates are wrapped in `act`, without which it would warn.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  await setLanguage('en');
  const page = document.createElement('div');
  await act(() =>
    createRoot(page).render(
      <RichText
        textKey="onboarding.login.legalText"
        tags={{ 0: <Text />, 1: <Text testID="terms" />, 3: <Text testID="privacy" /> }}
      />,
    ),
  );
  const linkText = (id: string) => page.querySelector(`[data-testid=${id}]`)?.textContent;
  expect(linkText('terms')).toBe('Terms of Use');

  // Inside `act`, so that the new rendering is finished before the text is read.
  await act(() => setLanguage('sv'));
  expect(linkText('privacy')).toBe('integritetspolicy');
  expect(page.textContent).toMatch(/^Genom att logga in godkänner du våra användarvillkor och/);
});
