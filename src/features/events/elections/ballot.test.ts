/*
 * Checks the ballot rules without any screen. Lists of events are run through choose and the
 * outcome is read as the vote that toVoteItem makes of it; the rest covers the step to the next
 * post and the comparison of two ballots.
 */
import type { ElectionPostDTO, ElectionVoteItemDTO } from '../types';
import { type Choice, type ChoiceEvent, choose, isSameBallot, nextBallotStep, toVoteItem } from './ballot';

const [A, B, C] = [1, 2, 3];
const select = (candidateId: number): ChoiceEvent => ({ type: 'select', candidateId });
const up = (candidateId: number): ChoiceEvent => ({ type: 'up', candidateId });
const down = (candidateId: number): ChoiceEvent => ({ type: 'down', candidateId });
/**
 * ranking(C, A, B) puts C at position 1, A at 2 and B at 3.
 */
const ranking = (...ids: number[]) => ({
  rankedCandidates: ids.map((candidateId, index) => ({ candidate: { candidateId }, position: index + 1 })),
});
const several = (...ids: number[]) => ({ multiCandidates: ids.map((candidateId) => ({ candidateId })) });
const BLANK = { notVoted: true };

// With two votes allowed, A and B fill the ballot, C is ignored, A is taken back and C then fits,
// which leaves B and C. Without numberOfMultiVotes the limit is 0, so nothing can be chosen.
// Moving C up twice goes from A, B, C over A, C, B to C, A, B.
test.each<[string, Partial<ElectionPostDTO>, ChoiceEvent[], object]>([
  ['the other one', { voteType: 'ONE' }, [select(A), select(B)], { candidate: { candidateId: B } }],
  ['nobody after all', { voteType: 'ONE' }, [select(B), select(B)], BLANK],
  ['two of three', { voteType: 'MULTI', numberOfMultiVotes: 2 }, [A, B, C, A, C].map(select), several(B, C)],
  ['as many as none', { voteType: 'MULTI' }, [select(A)], BLANK],
  ['the last one up, twice and fast', { voteType: 'RANKED' }, [up(C), up(C)], ranking(C, A, B)],
  ['past both ends', { voteType: 'RANKED' }, [up(A), down(C), down(A)], ranking(B, A, C)],
  ['a kind that nobody knows', { voteType: 'POINTS' }, [select(A)], BLANK],
])('%s', (_, rules, events, said) => {
  const post = { electionPostId: 7, ...rules };
  const start: Choice = { order: [A, B, C], selected: [] };
  // Each event works on the choice that the one before it left, so two quick moves count as two
  // steps.
  const choice = events.reduce((before, event) => choose(post, before, event), start);
  expect(toVoteItem(post, choice)).toEqual({ electionPost: { electionPostId: 7 }, ...said });
});

const on = (electionPostId: number, candidateId = A): ElectionVoteItemDTO => ({
  electionPost: { electionPostId },
  candidate: { candidateId },
});

// Votes arrive out of order on purpose: the result must follow the posts. With 30 and 10 voted on,
// 20 is next.
test.each([
  ['the first post', [], 10, []],
  ['the one that is left', [on(30), on(10)], 20, [on(10), on(30)]],
  ['the whole ballot', [on(20), on(10), on(30)], undefined, [on(10), on(20), on(30)]],
])('next comes %s', (_, votes, electionPostId, electionVoteItems) => {
  expect(nextBallotStep([10, 20, 30], votes)).toEqual({ electionPostId, electionVoteItems });
});

// Neither the order of the posts nor that of several chosen candidates matters, but another
// candidate or a blank vote does.
test('a ballot is the same however the service lists it', () => {
  const two = { electionPost: { electionPostId: 20 }, ...several(B, A) };
  expect(isSameBallot([on(10), two], [{ ...two, ...several(A, B) }, on(10)])).toBe(true);
  expect(isSameBallot([on(10)], [on(10, B)])).toBe(false);
  expect(isSameBallot([on(10)], [{ electionPost: { electionPostId: 10 }, notVoted: true }])).toBe(false);
});
