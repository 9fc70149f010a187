import type { Page } from '@playwright/test';
import type { World } from '../service/world/world';
import { expect, press, signIn, test } from './campus';

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

const GONE = 'This is no longer there';
const FORBIDDEN = 'You do not have access to this';

const take = <Item>(list: Item[], isIt: (item: Item) => boolean) => list.splice(list.findIndex(isIt), 1);

interface Case {
  /** Where it opens; the feed, if absent. */
  link?: (world: World) => string;
  open: (page: Page, world: World) => Promise<void>;
  lose: (world: World) => void;
  /** What the student does next. */
  next: (page: Page) => Promise<void>;
  says: string;
}

type Event = World['events']['all'][number];
const ownEvent = ({ events }: World) => events.all.find(({ visible }) => !visible) as Event;

const CASES: Record<string, Case> = {
  'the form of an event that others run by now': {
    link: (world) => `SingleZelEvent/${ownEvent(world).id}`,
    open: async (page) => {
      await press(page, 'More');
      await press(page, 'Edit information');
      await page.getByRole('textbox', { name: 'Title', exact: true }).fill('Kvällskonsert i kyrkan');
    },
    lose: (world) => {
      const event = ownEvent(world);
      event.promoterStudentIds = [2];
      for (const club of world.clubs.all) if (club.id === event.clubId) club.users = [];
    },
    next: (page) => press(page, 'Save'),
    says: FORBIDDEN,
  },
  'a ticket whose form is open': {
    link: () => 'SingleZelEvent/8',
    open: async (page) => {
      await press(page, 'Buy ticket');
      await press(page, 'Edit');
      await press(page, 'Edit: Mässbiljett');
      await page.getByRole('textbox', { name: 'Ticket name', exact: true }).fill('Inträde');
    },
    lose: ({ shop }) => take(shop.offers, ({ id }) => id === 14),
    next: async (page) => {
      await press(page, 'Save');
      await expect(shown(page, GONE)).toBeVisible();
      await press(page, 'Close');
      await expect(page.getByText('Mässbiljett').filter({ visible: true })).toHaveCount(0);
    },
    // The list that it was opened from.
    says: 'Lunchkupong',
  },
  'a club': {
    link: () => 'ZelClub/1',
    open: (page) => expect(shown(page, /^About/)).toBeVisible(),
    lose: ({ clubs }) => take(clubs.all, ({ id }) => id === 1),
    next: (page) => press(page, 'Refresh'),
    says: GONE,
  },
  'an event': {
    link: () => 'SingleZelEvent/1',
    open: (page, { events }) => expect(shown(page, events.all[0].name)).toBeVisible(),
    lose: ({ events }) => take(events.all, ({ id }) => id === 1),
    next: (page) => press(page, 'Refresh'),
    says: GONE,
  },
  'an employer': {
    link: () => 'Company/1',
    open: (page) => expect(shown(page, /^About/)).toBeVisible(),
    lose: ({ companies }) => take(companies.all, ({ id }) => id === 1),
    next: (page) => press(page, 'Refresh'),
    says: GONE,
  },
  'a post': {
    open: async (page) => {
      // It shows at once, and is asked for anew.
      const answer = page.waitForResponse(/studentPost\/\d+$/i);
      await page.getByLabel('Show the picture').first().click();
      await answer;
    },
    lose: ({ posts }) => {
      posts.all = [];
    },
    next: async (page) => {
      // Its comments have such a button too.
      await page.getByRole('button', { name: 'Like', exact: true }).first().click();
      await press(page, 'OK');
    },
    says: GONE,
  },
  'a membership that its club has written about': {
    open: async (page, { notifications }) => {
      const text = { sv: 'har svarat på din medlemsförfrågan', en: 'has answered your membership request' };
      notifications.tell(1, 2, { text, opens: { screen: 'MembershipStatusChange', params: { zelMemberId: 32 } } });
      await page.getByRole('tab', { name: 'Notifications' }).click();
    },
    lose: ({ memberships }) => take(memberships.members, ({ id }) => id === 32),
    next: (page) => page.getByText('has answered your membership request').click(),
    says: GONE,
  },
  'a chat that one was removed from': {
    open: async (page) => {
      await press(page, 'Chat');
      await press(page, /Innebandy på onsdagar/);
      await page.getByRole('textbox', { name: 'Write message' }).fill('Jag är sen!');
      await expect(page.getByRole('button', { name: 'Send', exact: true })).toBeEnabled();
    },
    lose: ({ chat }) => take(chat.groups, ({ name }) => name === 'Innebandy på onsdagar'),
    next: (page) => press(page, 'Send'),
    says: GONE,
  },
};

test('what is deleted or taken from the student while it is open says so, and offers no other try', async ({
  page,
  service,
}) => {
  test.slow();
  await signIn(page, service);
  for (const [name, { link, open, lose, next, says }] of Object.entries(CASES)) {
    await test.step(name, async () => {
      await page.goto(link ? `/?link=${encodeURIComponent(`zeltora://${link(service.world)}`)}` : '/');
      await open(page, service.world);
      lose(service.world);
      await next(page);
      await expect(shown(page, says)).toBeVisible();
      await expect(page.getByRole('button', { name: 'Try again' }).filter({ visible: true })).toHaveCount(0);
    });
  }
});
