import type { ElectionPostDTO, ElectionVoteItemDTO } from '../types';

/** What the voter has made of one post so far. */
export interface Choice {
  /** All of its candidacies; where they are ranked, the best first. */
  order: number[];
  /** The chosen ones, the first choice first. */
  selected: number[];
}

export interface ChoiceEvent {
  type: 'select' | 'up' | 'down';
  candidateId: number;
}

type Rules = Pick<ElectionPostDTO, 'voteType' | 'numberOfMultiVotes'>;

/** Whether a ballot names as many as it may. The only one gives way to the next; of several, one must be taken back. */
export const isFull = ({ voteType, numberOfMultiVotes = 0 }: Rules, { selected }: Choice) =>
  voteType === 'MULTI' && selected.length >= numberOfMultiVotes;

function select(post: Rules, choice: Choice, candidateId: number) {
  const { selected } = choice;
  if (selected.includes(candidateId)) return selected.filter((id) => id !== candidateId);
  if (post.voteType === 'ONE') return [candidateId];
  return post.voteType === 'MULTI' && !isFull(post, choice) ? [...selected, candidateId] : selected;
}

function move(order: number[], candidateId: number, steps: 1 | -1) {
  const from = order.indexOf(candidateId);
  const to = from + steps;
  if (from < 0 || to < 0 || to >= order.length) return order;
  const moved = [...order];
  [moved[from], moved[to]] = [moved[to], moved[from]];
  return moved;
}

export function choose(post: Rules, choice: Choice, { type, candidateId }: ChoiceEvent): Choice {
  if (type === 'select') return { ...choice, selected: select(post, choice, candidateId) };
  return { ...choice, order: move(choice.order, candidateId, type === 'up' ? -1 : 1) };
}

/** The choice as the ballot says it. Nothing chosen is a blank vote; a ranking always names everybody. */
export function toVoteItem(
  { electionPostId, voteType }: ElectionPostDTO,
  { order, selected }: Choice,
): ElectionVoteItemDTO {
  const electionPost = { electionPostId };
  const chosen = selected.map((candidateId) => ({ candidateId }));
  if (voteType === 'RANKED') {
    const rankedCandidates = order.map((candidateId, index) => ({ candidate: { candidateId }, position: index + 1 }));
    return { electionPost, rankedCandidates };
  }
  if (voteType === 'ONE' && chosen.length > 0) return { electionPost, candidate: chosen[0] };
  if (voteType === 'MULTI' && chosen.length > 0) return { electionPost, multiCandidates: chosen };
  return { electionPost, notVoted: true };
}

/** The post that still needs a vote, and without one the whole ballot to look through. */
export function nextBallotStep(postIds: number[], votes: ElectionVoteItemDTO[]) {
  const voteOn = (id: number) => votes.find(({ electionPost }) => electionPost.electionPostId === id);
  return {
    electionPostId: postIds.find((id) => !voteOn(id)),
    electionVoteItems: postIds.flatMap((id) => voteOn(id) ?? []),
  };
}

function namesOf({ candidate, multiCandidates = [], rankedCandidates = [] }: ElectionVoteItemDTO) {
  const ranked = [...rankedCandidates].sort((a, b) => a.position - b.position);
  return [
    candidate?.candidateId,
    ...multiCandidates.map(({ candidateId }) => candidateId).sort(),
    ...ranked.map((entry) => entry.candidate.candidateId),
  ].join();
}

/** Whether the ballot that counts is the one that was sent, and not an earlier one. */
export const isSameBallot = (sent: ElectionVoteItemDTO[], counted: ElectionVoteItemDTO[]) =>
  sent.every((item) =>
    counted.some(
      (other) =>
        other.electionPost.electionPostId === item.electionPost.electionPostId && namesOf(other) === namesOf(item),
    ),
  );
