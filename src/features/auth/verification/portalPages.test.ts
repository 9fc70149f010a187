/*
 * Runs the scripts meant for the portal's pages against small pages in the test's own document.
 * The first group checks which form is sent and which university is chosen, the second what is
 * posted to the app.
 */
import { eduIdLoginScript, postHtmlAndLogoutScript, universityLoginScript } from './portalPages';

function run(script: string) {
  // biome-ignore lint/security/noGlobalEval: as the web view runs it
  // biome-ignore lint/complexity/noCommaOperator: outside this function
  (0, eval)(script);
}

// Quotes in a name stay inside the script's string. No option matches such a name, so the index
// becomes -1 and nothing is selected, yet the form is still sent.
test.each([
  [universityLoginScript('Lunds universitet'), 'login_uh:Lunds universitet'],
  [universityLoginScript('\'"</script>'), 'login_uh:undefined'],
  [eduIdLoginScript, 'login_eduid:Umeå universitet'],
])('%#: the right form is sent, with the university chosen', (script, sent) => {
  // One button has no type and the other says `submit`: the scripts have to find both.
  document.body.innerHTML = `
    <form id="login_uh"><select id="universities"><option>Umeå universitet</option><option>Lunds universitet</option></select>
      <button>Logga in</button></form>
    <form id="login_eduid"><button type="submit">eduID</button></form>`;
  const list = document.querySelector('select');
  const submitted: string[] = [];
  document.addEventListener('submit', (event) => {
    event.preventDefault();
    submitted.push(`${(event.target as HTMLElement).id}:${list?.selectedOptions[0]?.text}`);
  });
  run(script);
  expect(submitted).toEqual([sent]);
});

test.each([
  ['courses', '<div class="credential-wrapper"></div>', true],
  ['a student without courses', '<p>Inga kurser.</p><button name="logout"></button>', true],
  ['trouble', '<h1>Tjänsten är inte tillgänglig</h1>', false],
])('a page with %s', (_, content, isRead) => {
  const postMessage = jest.fn();
  Object.assign(window, { ReactNativeWebView: { postMessage } });
  document.body.innerHTML = content;
  // The script does nothing at another address, so it gets the address of the test page itself.
  run(postHtmlAndLogoutScript(location.href));
  expect(postMessage).toHaveBeenCalledWith(isRead ? expect.stringContaining(content) : '');
});
