/*
 * Plays random presses against a small model of the service and checks that the store ends with
 * what the model holds. `live` draws its choices from `randomFrom`, so a seed that fails can be
 * played again. Calls caught by `slowService` wait in `underWay`, where being served and being
 * answered are separate steps: an answer can be out of date when it arrives, or be overtaken by
 * another. The two sides are compared only when no call is left under way.
 */
import { UserActions } from '#/features/profile/actions';
import { type Call, slowService } from '#/shell/testing/slowService';
import { CommentActions, FeedActions, LikeActions } from './actions';

/** The same numbers for the same seed. */
function randomFrom(seed: number) {
  let state = seed * 7919;
  return (below: number) => {
    // The remainder stays below 2 ** 31, so the quotient stays below 1 and the result runs from 0
    // to `below` - 1. Seed 1 starts at 7919 and steps to 626273788, about 0.29 of the range, so a
    // `below` of 5 gives 1.
    state = (state * 1103515245 + 12345) % 2 ** 31;
    return Math.floor((state / 2 ** 31) * below);
  };
}

/** A feed as the service keeps it. What it is asked is done when `serve` is called, whenever the answer arrives. */
function makeWorld() {
  let posts = [1, 2, 3].map((id) => ({ id, liked: false, likes: 3, comments: [] as number[] }));
  // Posts and comments draw their ids from this one counter. It starts above the three posts, so
  // the first new record gets 10.
  let newest = 9;
  const view = ({ id, liked, likes, comments }: (typeof posts)[number]) => ({
    feedPostType: 'studentPost',
    object: {
      id,
      studentPostId: id,
      targetEntityType: 'STUDENT_POST',
      loggedInUserLiked: liked,
      numberOfLikes: likes,
      numberOfComments: comments.length,
    },
  });
  const like = (id: number | undefined, liked: boolean) => {
    const post = posts.find((entry) => entry.id === id);
    // A like that is there already, or a post that is gone, changes nothing. A second like on a
    // post with 3 likes leaves it at 4, not 5.
    if (!post || post.liked === liked) return;
    post.liked = liked;
    post.likes += liked ? 1 : -1;
  };
  const read = () => posts.map(view);
  const serve = ({ path, body }: Call): unknown => {
    const { entityId, studentPostId, commentId } = (body ?? {}) as Record<string, number | undefined>;
    if (path.includes('feed/posts')) return read();
    if (path.includes('like/')) return like(entityId, path.includes('create'));
    if (path.includes('studentPost/delete')) posts = posts.filter(({ id }) => id !== studentPostId);
    if (path.includes('comment/delete')) {
      for (const post of posts) post.comments = post.comments.filter((id) => id !== commentId);
    }
    if (path.includes('comment/create')) {
      posts.find(({ id }) => id === entityId)?.comments.push(++newest);
      return { id: newest, commentId: newest };
    }
    if (path.includes('createStudentPost')) {
      // New posts go in front, so the order of the list is part of what the test compares.
      posts = [{ id: ++newest, liked: false, likes: 0, comments: [] }, ...posts];
      return view(posts[0]);
    }
    return '';
  };
  return { read, serve };
}

/** Presses, calls and answers in an order of their own; some calls are lost on their way. */
async function live(seed: number) {
  const random = randomFrom(seed);
  const world = makeWorld();
  const { store, calls } = slowService();
  store.dispatch(FeedActions.onGetFeedSuccess({ list: world.read() as never, page: 0, timestamp: '' }));
  // `served` is absent until the call has had its turn at the service. Whether a call gets lost is
  // settled when it joins this list.
  const underWay: { call: Call; served?: unknown; isLost: boolean }[] = [];
  let seen = 0;

  const moveCall = async () => {
    const sent = underWay[random(underWay.length)];
    // The first visit to a call serves it, the second delivers the outcome. The test is for the
    // key and not its value, since a lost call is marked with undefined and never reaches the
    // world. The trip through JSON fixes the answer as it was at that moment, so later changes to
    // the world cannot slip into it; an undefined result becomes '' because JSON.parse cannot read
    // undefined.
    if (!('served' in sent))
      sent.served = sent.isLost ? undefined : JSON.parse(JSON.stringify(world.serve(sent.call) ?? ''));
    else {
      underWay.splice(underWay.indexOf(sent), 1);
      await (sent.isLost ? sent.call.refuse() : sent.call.answer(sent.served));
    }
  };
  const press = () => {
    const { feed, zelNow, comment } = store.getState();
    const entityId = Number(feed.list[random(feed.list.length)]?.object?.id);
    // With an empty feed `random(0)` is 0, the entry is undefined and its id becomes NaN, so
    // nothing is pressed.
    if (!entityId) return;
    const target = { entityType: 'STUDENT_POST', entityId };
    const key = `STUDENT_POST-${entityId}`;
    // The state is read before each press, so the press acts on what the student would see, which
    // may be ahead of the service. A post without known comments leaves `commentId` undefined, and
    // drawing that action makes the press do nothing.
    const [commentId] = comment.entityList[key]?.commentIds ?? [];
    const liked = zelNow.items[key]?.loggedInUserLiked;
    const actions = [
      FeedActions.onGetFeedRequest({ page: 0 }),
      (liked ? LikeActions.onDeleteLikeRequest : LikeActions.onCreateLikeRequest)(target),
      CommentActions.onCreateCommentRequest({ ...target, content: 'Hej' }),
      UserActions.onCreateStudentPostRequest({ caption: 'Ny' }),
      UserActions.onDeleteStudentPostRequest({ studentPostId: entityId }),
      commentId &&
        CommentActions.onDeleteCommentRequest({
          entityId: commentId,
          parentEntityId: entityId,
          parentEntityType: 'STUDENT_POST',
        }),
    ];
    const action = actions[random(actions.length)];
    if (action) store.dispatch(action);
  };

  // The first 16 steps mix presses with moving calls; the steps after that only move calls, until
  // the last one is answered or refused. With nothing under way there is nothing to move, so an
  // early step then has to press.
  for (let step = 0; step < 16 || underWay.length; step++) {
    if (step < 16 && (!underWay.length || random(2))) press();
    else await moveCall();
    // Lets waiting promise callbacks run before new calls are gathered. `seen` marks how far
    // `calls` has been read, so each call joins `underWay` once.
    await Promise.resolve();
    for (; seen < calls.length; seen++) {
      const call = calls[seen];
      // Fetching the feed always succeeds; of the other calls about one in four is lost.
      underWay.push({ call, isLost: !call.path.includes('feed/posts') && random(4) === 0 });
    }
  }
  const { feed, zelNow } = store.getState();
  // The feed's list gives the order, but the likes and counts come from the records in `zelNow`,
  // looked up by kind and id.
  const shown = feed.list.map(({ object }) => zelNow.items[`STUDENT_POST-${object?.id}`]);
  return { shown, kept: world.read().map(({ object }) => object) };
}

test('in whatever order things happen, the feed ends as the service has it', async () => {
  for (let seed = 1; seed <= 60; seed++) {
    const { shown, kept } = await live(seed);
    // The seed stands on both sides so that a failure prints which one to replay. Extra fields on
    // the shown records are allowed, but the lists must match in length and order.
    expect({ seed, shown }).toMatchObject({ seed, shown: kept });
  }
});
