/** @jest-environment node */
import { serveTests } from '../serveTests';

const app = serveTests();

test('a request waits for other memberships, then for the club, which alone may decide', async () => {
  const owner = await app.signIn(1);
  const applicant = await app.signIn(35);
  const { email } = app.world.students.get(35);
  // Sends several offers as one request, each with its own extra fields beside the offer.
  const apply = (...offers: [id: number, more?: object][]) =>
    applicant.post(
      '/api/zelClub/becomeMembers',
      offers.map(([membershipOfferId, more]) => ({ membershipOffer: { membershipOfferId }, ...more })),
    );
  // Returns the new status of the membership, or the HTTP status if the club's answer was refused,
  // so both outcomes fit in one expect.
  const review = async (as: typeof owner, zelMemberId: number, zelMemberStatus: string) => {
    const body = { zelMemberId, zelMemberStatus, feedbackReason: 'Vilken stämma?' };
    const { status, data } = await as.post('/api/zelClub/updateMemberStatusAndReason', body);
    return data.zelMemberStatus ?? status;
  };
  const statuses = () => app.world.memberships.of(35).map(({ offerId, status }) => [offerId, status]);

  expect((await apply([7], [6, { inputMembershipCode: 'fel' }])).status).toBe(403);
  expect((await apply([7], [10])).status).toBe(409);
  // Offer 7 could be applied for by itself, as the next step shows. It was refused along with its
  // neighbours 6 and 10, and must have left no trace.
  expect(statuses()).toEqual([]);
  // The answer keeps the order of the request, so the second entry is the one for offer 1.
  const [, { zelMemberId }] = (await apply([7], [1, { email }])).data;
  expect(statuses()).toEqual([
    [7, 'PENDING_REQUIRED_MEMBERSHIP'],
    [1, 'PENDING_APPROVAL'],
  ]);
  await apply([3]);
  // Nobody touched the request for offer 7; the membership of offer 3 is what it had been waiting
  // for.
  expect(statuses()[0]).toEqual([7, 'MEMBER']);

  expect(await review(applicant, zelMemberId, 'MEMBER')).toBe(403);
  expect(await review(owner, zelMemberId, 'PENDING_USER_FEEDBACK')).toBe('PENDING_USER_FEEDBACK');
  // The club gets its answer, also when nobody else can apply any more.
  const [offer] = app.world.memberships.offers.filter(({ id }) => id === 1);
  // The filter returns the stored offer itself, so this closes the sale for the running service.
  offer.salesToDate = '2020-01-01 12:00:00';
  expect((await apply([1, { email }])).status).toBe(200);
  expect(await review(owner, zelMemberId, 'MEMBER')).toBe('MEMBER');
  // The membership is now settled and no answer is awaited, so the same offer cannot be applied
  // for again.
  expect((await apply([1])).status).toBe(409);
  // Another offer of a club is none for its members.
  await apply([5]);
  expect((await apply([8])).status).toBe(409);
});
