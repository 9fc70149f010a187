import type { Ballot, Candidacy, ElectionPost } from '../world/elections';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { studentSummaries } from './summaries';

export function candidacyView(world: World, viewer: Student, { id, name, text, studentIds }: Candidacy) {
  const students = studentSummaries(world, viewer, studentIds);
  return {
    candidateId: id,
    name: name ?? students.map(({ fullName }) => fullName).join(' & '),
    text,
    logoUrl: students[0]?.pictureUrl,
    students,
  };
}

export function electionPostView(world: World, viewer: Student, post: ElectionPost) {
  const { id, title, description, voteType, numberOfMultiVotes, candidacies } = post;
  // Not always the same one, but nobody sees it change.
  const shown = candidacies[viewer.id % candidacies.length];
  return {
    electionPostId: id,
    title,
    description,
    voteType,
    numberOfMultiVotes,
    randomCandidate: shown && candidacyView(world, viewer, shown),
  };
}

export const ballotView = ({ id, eventId, items }: Ballot) => ({
  electionVoteId: id,
  zelEvent: { zelEventId: eventId },
  electionVoteItems: items,
});
