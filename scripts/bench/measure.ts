import { rmSync } from 'node:fs';
import { type BrowserContext, chromium, type Page } from '@playwright/test';
import { startService } from '../../service/server';

const [blankRoot] = process.argv.slice(2);
/** A browser keeps a script's compiled form from the third visit on. */
const WARM_UP = 3;
const ROUNDS = 15;
const PROFILE = '.cache/bench/profile';
const STUDENT = 'asa.sjoberg@student.example';
/** Of the first post, whose other buttons may lie below the window's edge. */
const AUTHOR = 'Åsa Sjöberg';

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** When, since the page's start, a finger on a button of that name first reaches it. */
async function whenPressable(page: Page, name: string) {
  const handle = await page.waitForFunction((wanted) => {
    const isPressable = [...document.querySelectorAll('[role=button]')].some((button) => {
      if ((button.getAttribute('aria-label') ?? button.textContent) !== wanted) return false;
      const { left, top, width, height } = button.getBoundingClientRect();
      return button.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    });
    return isPressable ? performance.now() : 0;
  }, name);
  return Number(await handle.jsonValue());
}

/** What each of the other tabs shows first that the feed has not. */
const TABS = [
  ['Clubs and events', 'Show membership'],
  ['Notifications', 'Accept the request'],
  ['Profile', 'Edit: zelProfile'],
];

/** How long the slowest of the tabs takes, each opened for the first time in this page. */
async function openTabs(page: Page) {
  const times: number[] = [];
  for (const [tab, button] of TABS) {
    // Looked for from before the press: whoever only begins to look afterwards comes a frame or two late.
    const opened = whenPressable(page, button);
    const pressed = await page.getByRole('tab', { name: tab }).evaluate((element: HTMLElement) => {
      const now = performance.now();
      element.click();
      return now;
    });
    times.push((await opened) - pressed);
  }
  return Math.max(...times);
}

type Visit = (page: Page) => Promise<number>;

/** Several visits in turn, so that whatever else the machine does slows all; the first rounds only fill the caches. */
async function compare(context: BrowserContext, visits: [address: string, visit: Visit][]) {
  const times: number[][] = visits.map(() => []);
  for (let round = 0; round < WARM_UP + ROUNDS; round++) {
    for (const [index, [address, visit]] of visits.entries()) {
      const page = await context.newPage();
      await page.goto(address, { waitUntil: 'commit' });
      const time = await visit(page);
      if (round >= WARM_UP) times[index].push(time);
      await page.close();
    }
  }
  return times.map(median);
}

/** Bytes that the page's scripts hold once all that is unused has been thrown away. */
async function heapOf(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

/** How many entries the page has been sent from there. What it stores of them is less. */
function countEntries(page: Page, path: string) {
  let count = 0;
  page.on('response', async (response) => {
    if (!response.url().includes(path)) return;
    const answer = await response.json().catch(() => []);
    count += (Array.isArray(answer) ? answer : answer.content).length;
  });
  return () => count;
}

/** Scrolls on until the app holds that many entries. */
async function scrollTo(page: Page, entries: number, count: () => number, step = 1500) {
  await page.mouse.move(195, 400);
  const limit = Date.now() + 120_000;
  while (count() < entries) {
    if (Date.now() > limit) throw new Error(`The list stopped at ${count()} entries`);
    await page.mouse.wheel(0, step);
    await page.waitForTimeout(50);
  }
  await page.waitForTimeout(1000);
}

async function compareMemory(page: Page, what: string, [few, many]: [number, number], path: string, step?: number) {
  const count = countEntries(page, path);
  await scrollTo(page, few, count, step);
  const first = await heapOf(page);
  await scrollTo(page, many, count, step);
  const last = await heapOf(page);
  tell(`Memory after ${many} ${what}`, last / first, 1.5, `times that after ${few}`, `${mb(last)} to ${mb(first)}`);
}

function tell(what: string, value: number, target: number, unit: string, measured: string) {
  const verdict = value <= target ? 'reached' : 'MISSED ';
  console.log(`${verdict}  ${what}: ${value.toFixed(1)} ${unit}, at most ${target} wanted (${measured})`);
}

const ms = (value: number) => `${Math.round(value)} ms`;
const mb = (value: number) => `${(value / 1024 / 1024).toFixed(1)} MB`;

async function measure() {
  const app = await startService({ webRoot: process.env.WEB_ROOT ?? 'dist', quiet: true });
  const blank = await startService({ webRoot: blankRoot, quiet: true });
  // A profile on disk, as a person's browser has: a private window keeps no compiled scripts.
  rmSync(PROFILE, { recursive: true, force: true });
  const context = await chromium.launchPersistentContext(PROFILE, {
    executablePath: process.env.CHROMIUM_PATH,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
  });
  try {
    const untilButton = (name: string) => (shown: Page) => whenPressable(shown, name);
    const besideBlank = async (what: string, visit: Visit, target: number) => {
      const [empty, full] = await compare(context, [
        [blank.origin, untilButton('Press')],
        [app.origin, visit],
      ]);
      tell(what, full / empty, target, 'times a blank page', `${ms(full)} to ${ms(empty)}`);
    };
    await besideBlank('Start until the welcome screen can be pressed', untilButton('Login'), 3);

    await fetch(`${app.origin}/api/auth/student/email/signIn`, { method: 'POST', body: JSON.stringify(STUDENT) });
    const page = await context.newPage();
    await page.goto(app.world.accounts.mails[0].link);
    await page.getByRole('button', { name: 'Like', exact: true }).first().waitFor();
    // The feed is stored a moment after it shows.
    await page.waitForTimeout(1000);
    await besideBlank('Start until the feed of the last run can be read', untilButton(AUTHOR), 4.5);
    const openTabsAfterFeed: Visit = async (shown) => {
      await whenPressable(shown, AUTHOR);
      return openTabs(shown);
    };
    await besideBlank('First opening of the slowest tab', openTabsAfterFeed, 1);

    await page.reload();
    await compareMemory(page, 'entries of the feed', [30, 300], '/feed/posts');

    await page.reload();
    await page.getByRole('button', { name: 'Chat' }).first().click();
    await page.getByRole('button', { name: /Björn Wallin/ }).click();
    await page.getByRole('textbox').waitFor();
    await compareMemory(page, 'messages of a chat', [40, 500], '/messages', -1500);
  } finally {
    await context.close();
    await app.close();
    await blank.close();
  }
}

measure().catch((error) => {
  console.error(error);
  process.exit(1);
});
