import { expect, signIn, test } from './campus';

test('a member votes in every way, and what the last screen said is counted once', async ({ page, service }) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const next = button('Next');
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Notifications' }).click();
  await button(/The voting for the board is open/).click();

  await service.testSwitch('next', { path: '/candidates/1', status: 500 });
  await button('Start voting').click();
  await expect(button('Try again')).toBeVisible();
  await expect(next).toBeDisabled();
  await button('Try again').click();
  await button('Select Signe Hägg').click();
  await next.click();
  await button('Select Signe Nordin').click();
  await button('Select Göran Ekdahl').click();
  await next.click();

  await button('Move Skärgård up').dblclick();
  await next.click();
  await expect(button('Vote')).toBeVisible();
  await button('Back').click();
  await button('Back').click();
  await button('Selected Signe Nordin').click();
  await next.click();
  await button('Move Norrsken down').click();
  await next.click();

  // The screens underneath stay drawn.
  const shown = (text: string) => expect(page.getByText(text).filter({ visible: true })).toBeVisible();
  const { voting } = service.world.events.all.find((event) => event.voting) ?? {};
  const { to } = { ...voting };
  Object.assign(voting ?? {}, { to: voting?.from });
  await button('Vote').click();
  await shown('The voting is over');
  await button('OK').click();
  Object.assign(voting ?? {}, { to });

  await service.testSwitch('next', { path: '/api/election/vote', after: true, drop: true });
  await button('Vote').click();
  await shown('Thanks for participating in the election!');
  const [ballot, ...others] = service.world.elections.ballots;
  expect(others).toEqual([]);
  await shown(ballot.id);
  const ranking = [302, 301, 303, 304, 305];
  expect(ballot.items).toEqual([
    { electionPost: { electionPostId: 1 }, candidate: { candidateId: 101 } },
    { electionPost: { electionPostId: 2 }, multiCandidates: [{ candidateId: 206 }] },
    {
      electionPost: { electionPostId: 3 },
      rankedCandidates: ranking.map((candidateId, index) => ({ candidate: { candidateId }, position: index + 1 })),
    },
  ]);
  await button('Close').click();
  await button(/The voting for the board is open/).click();
  await shown(ballot.id);
  await expect(button('Start voting')).toBeHidden();
});
