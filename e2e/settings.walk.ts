/*
 * Walks through the menu, a change of language, a log-out and the deletion of an account, and
 * looks at what stays on the device afterwards. stored reads the local storage and the keys of the
 * databases from inside the page, and expectNothingPersonal holds that against a short list of
 * what may remain. The tests that end a session call it once the welcome screen shows, and then
 * let someone sign in or sign up on the same device to see that nothing of the former student
 * comes back.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './campus';

const EMAIL = 'marta.strom@student.example';
const NAME = 'Märta';

async function openSettings(page: Page) {
  await page.getByRole('button', { name: 'Menu' }).first().click();
  await page.getByRole('button', { name: 'Settings' }).click();
}

/** What lies on the device, as text: the entries of the local storage, and the names of those in databases. */
const stored = (page: Page) =>
  page.evaluate(async () => {
    const names: string[] = [];
    for (const { name = '' } of await indexedDB.databases()) {
      // Opened without a version, an existing database keeps the one it has, so looking at it
      // changes nothing.
      const opening = indexedDB.open(name);
      const database = await new Promise<IDBDatabase>((resolve) => {
        opening.onsuccess = () => resolve(opening.result);
      });
      for (const store of database.objectStoreNames) {
        const keys = database.transaction(store).objectStore(store).getAllKeys();
        await new Promise((resolve) => {
          // The result of the request can't be read before it has succeeded; reading it earlier
          // throws.
          keys.onsuccess = resolve;
        });
        // A key is written as database, store and key: storageKey in the store keys of zeltora
        // becomes zeltora/keys/storageKey, the form that expectNothingPersonal compares with.
        names.push(...keys.result.map((key) => `${name}/${store}/${key}`));
      }
      // A connection left open could hold up the app when it wants to delete or upgrade the
      // database.
      database.close();
    }
    // Spread into a plain object, because what the page returns is copied as data. Values of the
    // databases are not read, only their keys.
    return { entries: { ...localStorage } as Record<string, string>, databases: names };
  });

/** The language and the lists that are the same for everybody may stay, and the key that has nothing left to open. */
async function expectNothingPersonal(page: Page) {
  // Returns what should not be there instead of a yes or no, so that a failure names the entries
  // that were left.
  const personal = async () => {
    const { entries, databases } = await stored(page);
    return [
      ...Object.keys(entries).filter((key) => !['settings.lang', 'root-m2'].includes(key)),
      ...databases.filter((name) => name !== 'zeltora/keys/storageKey'),
    ];
  };
  // The welcome screen may show before the clearing is done, so this first look is repeated until
  // the list is empty.
  await expect.poll(personal).toEqual([]);
  // Late writes would come now.
  await page.waitForTimeout(500);
  // Looks once and without retries: an entry that was written again after the clearing must fail
  // here, and not be waited away.
  expect(await personal()).toEqual([]);
  // The entries that may stay are let through by their names, so their contents are searched too
  // for the name, the address and a token.
  expect(JSON.stringify((await stored(page)).entries)).not.toMatch(new RegExp(`${NAME}|${EMAIL}|authToken`));
}

test('the menu leads to the questions and the settings, where the language changes at once', async ({
  page,
  service,
}) => {
  const [{ workExperiences }, student] = service.world.students.all;
  // Done before the sign-in, so that the profile has a period that is still going on. Its ending
  // is translated as well: Ongoing in English, Pågående in Swedish.
  student.workExperiences = workExperiences;
  await signIn(page, service, EMAIL);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText(/ - Ongoing$/).first()).toBeVisible();
  await page.getByRole('tab', { name: 'Feed' }).click();
  await page.getByRole('button', { name: 'Menu' }).first().click();
  await page.getByRole('button', { name: 'FAQ' }).click();
  const question = page.getByRole('button', { name: 'What is a zelBuddy?' });
  const answer = page.getByText('You become buddies once both of you have said yes');
  await question.click();
  await expect(answer).toBeVisible();
  await question.click();
  await expect(answer).toHaveCount(0);

  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: /English/ }).click();
  await page.getByRole('button', { name: 'Svenska' }).click();
  await expect(page.getByRole('button', { name: 'Logga ut' })).toBeVisible();
  await page.getByRole('tab', { name: 'Profil' }).click();
  await expect(page.getByText('Ekonomi & Finans').first()).toBeVisible();
  await expect(page.getByText(/ - Pågående$/).first()).toBeVisible();
  // Some of these words come from the service.
  await expect(page.getByText('Economics & Finance')).toHaveCount(0);
  // After a reload the choice can come only from what was kept: the tab must read Flöde, where it
  // read Feed before.
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Flöde' })).toBeVisible();
});

test('after a log-out the device holds nothing of the student, and the next one sees their own', async ({
  page,
  service,
}) => {
  await signIn(page, service, EMAIL);
  // First shows that the student's data does get stored. Without this, an app that never wrote
  // anything would pass the check after the log-out.
  await expect.poll(async () => JSON.stringify((await stored(page)).entries)).toContain(NAME);
  await expect
    .poll(async () => Object.keys((await stored(page)).entries))
    .toEqual(expect.arrayContaining(['secure.authentication', 'user', 'feed']));

  await openSettings(page);
  // What is still on its way must not fill the store again.
  await service.testSwitch('next', { path: '/api/', delay: 300 });
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  await expectNothingPersonal(page);
  // A fresh start must find no session to go on with, even though the service itself was never
  // told to end one by this test.
  await page.reload();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();

  await signIn(page, service, 'elsa.nordin@student.example');
  await page.getByRole('button', { name: 'Menu' }).first().click();
  await expect(page.getByRole('button', { name: 'zelCard' }).locator('..')).toContainText('Elsa Nordin');
  // Waits for the new student's record and then checks that the former address is not in it, since
  // an old entry could linger until it is written over.
  await expect.poll(async () => (await stored(page)).entries.user).toContain('Elsa');
  expect((await stored(page)).entries.user).not.toContain(EMAIL);
});

test('a deleted account leaves nothing behind, and its address can sign up anew', async ({ page, service }) => {
  await signIn(page, service, EMAIL);
  await openSettings(page);
  await page.getByRole('button', { name: 'Manage account' }).click();
  await page.getByRole('button', { name: 'Delete account' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete account' }).click();

  // Holds for the next deletion only. This one is refused because of a subscription, the alert
  // says so, and the account is still there for the second try.
  await service.testSwitch('next', { path: '/api/student/delete', status: 409, body: 'ACTIVE_SUBSCRIPTION' });
  const reason = page.getByRole('button', { name: 'Other reason' });
  const alert = page.getByRole('alertdialog');
  await reason.click();
  await alert.getByRole('button', { name: 'Delete account' }).click();
  await expect(alert).toContainText('You have active subscriptions');
  await alert.getByRole('button').click();

  // A second reason must not ask again for what the first is doing. That its answer gets lost changes nothing.
  await service.testSwitch('next', { path: '/api/student/delete', after: true, delay: 300, drop: true });
  await reason.click();
  await alert.getByRole('button', { name: 'Delete account' }).click();
  // Pressed while the first deletion is under way, its answer being held back for 300 ms. The
  // alert must not open a second time.
  await page.getByRole('button', { name: 'Not student anymore' }).click();
  await expect(page.getByRole('button', { name: 'Create account' })).toBeVisible();
  await expect(alert).toHaveCount(0);
  await expectNothingPersonal(page);

  await page.getByRole('button', { name: 'Create account' }).click();
  await page.getByRole('button', { name: /mail/i }).click();
  await page.getByRole('textbox').fill(EMAIL);
  await page.getByRole('button').last().click();
  await expect(page.getByText(EMAIL)).toBeVisible();
  await page.goto(await service.newestLink(EMAIL));
  // The deleted account had a first name. The empty field shows that the address has led to a new
  // account and not back to the old one.
  await expect(page.getByRole('textbox', { name: /First name/ })).toHaveValue('');
});
