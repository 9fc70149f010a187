/** @jest-environment node */
import { serveTests } from '../serveTests';
import type { BallotItem } from '../world/elections';

const app = serveTests();

const one = (candidateId: number): BallotItem => ({
  electionPost: { electionPostId: 1 },
  candidate: { candidateId },
});
const several = (...ids: number[]): BallotItem => ({
  electionPost: { electionPostId: 2 },
  multiCandidates: ids.map((candidateId) => ({ candidateId })),
});
const ranked = (...ids: number[]): BallotItem => ({
  electionPost: { electionPostId: 3 },
  rankedCandidates: ids.map((candidateId, index) => ({ candidate: { candidateId }, position: index + 1 })),
});
/**
 * A complete ballot for event 9: one choice on post 1, two on post 2, and a ranking on post 3. The
 * order of the arguments is the ranking, so 305 gets position 1 and 304 position 5.
 */
const WHOLE = [one(102), several(206, 201), ranked(305, 301, 302, 303, 304)];

test('a member votes once, within the hours, on every post', async () => {
  const member = await app.signIn(1);
  const vote = async (electionVoteItems: BallotItem[], { as = member, zelEventId = 9 } = {}) =>
    (await as.post('/api/election/vote', { zelEvent: { zelEventId }, electionVoteItems })).status;

  expect(await vote(WHOLE, { as: await app.signIn(2) })).toBe(403);
  // Student 2 is refused with 403 on event 9 but gets as far as a 409 on event 10, so the
  // membership check and the later checks are told apart.
  const outside = [{ electionPost: { electionPostId: 4 }, notVoted: true }] as BallotItem[];
  expect(await vote(outside, { as: await app.signIn(2), zelEventId: 10 })).toBe(409);
  // Each ballot differs from WHOLE in one way: a post left out, a post answered twice, a candidate
  // from another post, three choices instead of two, the same choice twice, a ranking cut short.
  // None may be stored, or the complete vote after the loop would meet 409 instead of 200.
  for (const wrong of [
    WHOLE.slice(1),
    [...WHOLE, one(101)],
    [one(201), ...WHOLE.slice(1)],
    [WHOLE[0], several(201, 202, 203), WHOLE[2]],
    [WHOLE[0], several(201, 201), WHOLE[2]],
    [...WHOLE.slice(0, 2), ranked(305, 301)],
  ]) {
    expect(await vote(wrong)).toBe(400);
  }
  expect(await vote(WHOLE)).toBe(200);
  expect(await vote([{ ...one(101) }, ...WHOLE.slice(1)])).toBe(409);

  const { electionVoteId, electionVoteItems } = (await member.get('/api/election/zelEvent/9/getVote')).data;
  expect(electionVoteId).toMatch(/^\d{6}$/);
  expect(electionVoteItems).toEqual(WHOLE);
});
