import { expect, signIn, test } from './campus';

/** Where one stands, by what was pressed on the way there, and what opens a page from there. */
const PLACES = {
  Feed: `Menu, Membership card, Search, Chat, Show all, Brädspelsnatt, Buy ticket, Show my purchases, Strömma Student,
    Märta Ström, Comment (2), Business, Norrsken Konsult AB`,
  'Feed > Menu': 'zelCard, My memberships, My tickets, My paid orders, My subscriptions, My zelWallet, FAQ, Settings',
  'Feed > Märta Ström': 'zelChat, Linear Algebra, Göran Ekdahl',
  'Feed > Chat > Märta Ström': 'Participants',
  'Clubs and events': 'Search, Chat, Blåklinten, Show membership, Become member',
  'Clubs and events > Blåklinten': 'Show all offers, Körens butik, Show guest list, Comment (1)',
  Notifications: 'Search, Chat, Märta Ström - 10 hours ago',
  Profile: `Search, Chat, Edit: zelProfile, Edit: zelBoards, Edit: zelCourses, Edit: zelPortfolio, Update zelCourses,
    Marketing, Umeå universitet`,
};

for (const [place, openers] of Object.entries(PLACES)) {
  test(`each page that opens from ${place} is closed by its arrow`, async ({ page, service }) => {
    // What lies underneath may stay drawn, so its arrows are marked.
    const arrows = page
      .locator(':is([aria-label="Back"], [aria-label="Close"]):not([data-old])')
      .filter({ visible: true });
    const open = async (name: string) => {
      await arrows.evaluateAll((all) => all.map((old) => old.setAttribute('data-old', '')));
      const opener = page.getByRole('button', { name }).or(page.getByRole('link', { name }));
      await opener.filter({ visible: true }).first().click();
      await arrows.first().waitFor();
    };
    const [tab, ...way] = place.split(' > ');
    await signIn(page, service);
    await page.getByRole('tab', { name: tab }).first().click();
    for (const name of way) await open(name);

    const staying: string[] = [];
    for (const name of openers.split(/,\s+/)) {
      await open(name);
      await arrows.first().click();
      const closes = arrows.first().waitFor({ state: 'hidden', timeout: 3000 });
      await closes.catch(async () => {
        staying.push(name);
        await page.goBack();
      });
    }
    expect(staying).toEqual([]);
  });
}
