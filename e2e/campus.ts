import { test as base, expect, type Page } from '@playwright/test';
import { startService } from '../service/server';

type Service = Awaited<ReturnType<typeof startService>> & {
  /** One of the switches for bad days, see service/switches.ts. */
  testSwitch: (name: string, body?: object) => Promise<void>;
  /** The newest link that was mailed to the address. */
  newestLink: (email: string) => Promise<string>;
};

async function post(address: string, body: unknown) {
  const headers = { 'content-type': 'application/json' };
  const { ok, status } = await fetch(address, { method: 'POST', headers, body: JSON.stringify(body) });
  if (!ok) throw new Error(`${address} answered ${status}`);
}

/** Every walk has a service, and so a world, of its own. */
export const test = base.extend<{ service: Service }>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads what a fixture needs from its first parameter
  service: async ({}, use) => {
    const service = await startService({ webRoot: process.env.WEB_ROOT ?? 'dist' });
    const testSwitch = (name: string, body = {}) => post(`${service.origin}/test/${name}`, body);
    const newestLink = async (email: string) => {
      const mails = await (await fetch(`${service.origin}/mail`)).text();
      const [, link] = new RegExp(`${email}</small>.*?href="([^"]+)"`, 's').exec(mails) ?? [];
      if (!link) throw new Error(`No mail for ${email}`);
      return link.replaceAll('&#38;', '&');
    };
    await use({ ...service, testSwitch, newestLink });
    await service.close();
  },
  baseURL: async ({ service }, use) => use(service.origin),
});

/** Opens the link that a student gets by mail. */
export async function openSignInLink(page: Page, service: Service, email: string) {
  await post(`${service.origin}/api/auth/student/email/signIn`, email);
  await page.goto(await service.newestLink(email));
}

/** Signs in by a mailed link, without walking through the screens that ask for it. */
export async function signIn(page: Page, service: Service, email = 'asa.sjoberg@student.example') {
  await openSignInLink(page, service, email);
  await page.getByRole('tab', { name: /Feed|Flöde/ }).waitFor();
  await isStored(page, 'secure.authentication');
}

/** Waits until the app has written an entry down, so that a restart finds it. */
export const isStored = (page: Page, key: string) =>
  page.waitForFunction((name) => localStorage.getItem(name) !== null, key);

/** Opens the link that a new student gets by mail. */
export async function signUp(page: Page, service: Service, email: string) {
  await post(`${service.origin}/api/auth/student/email/signUp`, email);
  await page.goto(await service.newestLink(email));
}

/** Opens what a link leads to that somebody has shared. */
export const openLink = (page: Page, link: string) => page.goto(`/?link=${encodeURIComponent(`zeltora://${link}`)}`);

/** On what lies on top: the screens underneath stay drawn. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/** Presses one button after the other. */
export async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

export { expect };
