/*
 * Serves the election of an event: its posts, the candidates of a post, the student's own ballot,
 * and the casting of one. Reading posts and candidates goes through postsFor, which checks that
 * the event is open to the student. Voting asks for more: membership in the event's club, no
 * earlier ballot, and a time within the voting hours. Only then is the ballot compared with the
 * posts and stored, and the answer has the same form as the one getVote gives later.
 */
import * as v from 'valibot';
import { badRequest, conflict, forbidden } from '../errors';
import { type Asking, findById, page } from '../http';
import type { Router } from '../router';
import { id } from '../schemas';
import { ballotView, candidacyView, electionPostView } from '../views/elections';
import { serverTime } from '../world/time';

const candidate = v.object({ candidateId: id });
const ballotSchema = v.object({
  zelEvent: v.object({ zelEventId: id }),
  electionVoteItems: v.array(
    v.object({
      electionPost: v.object({ electionPostId: id }),
      candidate: v.optional(candidate),
      multiCandidates: v.optional(v.array(candidate)),
      rankedCandidates: v.optional(v.array(v.object({ candidate, position: id }))),
      notVoted: v.optional(v.literal(true)),
    }),
  ),
});

/** The posts of an election, for whoever may see its event. */
function postsFor({ world, student }: Asking, eventId: number) {
  // An unknown event fails in findById, before the question of access; a known but closed one
  // gives forbidden.
  if (!world.events.isOpenTo(student.id, findById(world.events.all, eventId))) throw forbidden();
  return world.elections.postsOf(eventId);
}

/** Short pages: nobody asks for a size here, and a ballot needs all of them. */
const FEW = { size: '4' };

export function electionRoutes({ get, post }: Router) {
  // The query is spread after FEW, so a size in the address wins over the default of 4.
  get('/api/election/zelEvent/electionPosts/:id', ({ world, student, params, query }) =>
    page(postsFor({ world, student }, Number(params.id)), { ...FEW, ...query }, (entry) =>
      electionPostView(world, student, entry),
    ),
  );
  get('/api/election/electionPost/candidates/:id', ({ world, student, params, query }) => {
    // The post is first looked up among all posts, just to learn its event. It is then looked up
    // again in what postsFor returns, so no candidate goes out before the access check.
    const { eventId } = findById(world.elections.posts, params.id);
    const { candidacies } = findById(postsFor({ world, student }, eventId), params.id);
    return page(candidacies, { ...FEW, ...query }, (entry) => candidacyView(world, student, entry));
  });
  get('/api/election/zelEvent/:id/getVote', ({ world, student, params }) => {
    // Only the student's own ballot can be asked for. Without one the answer is empty, not an
    // error.
    const ballot = world.elections.ballotOf(student.id, Number(params.id));
    return ballot && ballotView(ballot);
  });
  post('/api/election/vote', ballotSchema, ({ world, student, body }) => {
    const { id: eventId, clubId, voting } = findById(world.events.all, body.zelEvent.zelEventId);
    if (!voting) throw badRequest('NO_ELECTION');
    if (!world.memberships.isMember(student.id, clubId)) throw forbidden();
    // Asked before the hours, so a student who has voted hears HAS_VOTED also after the voting has
    // closed.
    if (world.elections.ballotOf(student.id, eventId)) throw conflict('HAS_VOTED');
    // Both ends count as open: a vote at exactly voting.from or voting.to is accepted.
    if (serverTime() < voting.from || serverTime() > voting.to) throw conflict('NOT_OPEN');
    // The schema lets every kind of answer be absent or combined; whether the items fit the posts
    // of this event is decided here, before cast stores anything.
    if (!world.elections.isWhole(eventId, body.electionVoteItems)) throw badRequest('BALLOT');
    return ballotView(world.elections.cast(student.id, eventId, body.electionVoteItems));
  });
}
