/*
 * Shows the posts of students, companies, clubs and events, and lets students write, pin and
 * remove them. Nearly all reading goes through maySee, which joins the access rules of the club
 * and the event a post stands in; the lists drop what fails it, while a single post answers
 * forbidden. Changes are for the author or for mayManage, depending on the route. The posts live
 * in one shared array, whose order is the order of the feed.
 */
import * as v from 'valibot';
import { badRequest, forbidden, notFound } from '../errors';
import { idsIn, page } from '../http';
import type { Router } from '../router';
import { id } from '../schemas';
import { feedCards } from '../views/feedCards';
import { feedItem, postView } from '../views/posts';
import type { Post, PostKind } from '../world/posts';
import type { Student } from '../world/students';
import { serverTime } from '../world/time';
import type { World } from '../world/world';

/**
 * Both doors must be open: the club's and, if the post has an event that still exists, the
 * event's. A post without an event is judged by its club alone.
 */
function maySee(world: World, { id }: Student, post: Post) {
  const event = world.events.find(post.eventId);
  return world.clubs.isOpenTo(id, post.clubId) && (!event || world.events.isOpenTo(id, event));
}

/** Who runs the club or the event that a post stands in may pin and remove it. */
const mayManage = (world: World, { id }: Student, post: Post) =>
  world.clubs.isRunBy(id, post.clubId) ||
  world.events.all.some((event) => event.id === post.eventId && event.promoterStudentIds.includes(id));

/**
 * A pinned post against an unpinned one gives 0 - 1 = -1 and comes first. Equal ones give 0, and
 * since sort is stable they keep the order of the feed.
 */
const pinnedFirst = (a: Post, b: Post) => Number(b.important) - Number(a.important);

export function feedRoutes({ get, post, upload, delete: remove }: Router) {
  get('/api/student/feed/posts', ({ world, student, query }) => {
    // Inspiration shows up here only when it has a student behind it; without one it is left out.
    const posts = world.posts.all.filter(
      (entry) => maySee(world, student, entry) && (entry.kind !== 'INSPIRATION' || entry.studentId),
    );
    const { content, number } = page(posts, query);
    const items: unknown[] = content.map((entry) => feedItem(world, student, entry));
    // A page past the end stays empty. Otherwise the cards below would fill it, and the feed would
    // never seem to end.
    if (items.length === 0) return [];
    feedCards(world, student, number).forEach((card, index) => {
      // Cards go to places 3, 7, 11 and so on: three posts, a card, three posts, a card. Each
      // place counts the cards already put in, which is why they must be inserted in order. On a
      // short page splice adds the card at the end.
      items.splice(3 + index * 4, 0, card);
    });
    return items;
  });

  // Sorting happens before paging, so pinned posts lead the first page and not each page. The
  // filter has made a new array, so the sort leaves the shared order alone.
  const listOf = (path: string, isListed: (entry: Post, id: number) => boolean) =>
    get(path, ({ world, student, params, query }) =>
      page(
        world.posts.all
          .filter((entry) => isListed(entry, Number(params.id)) && maySee(world, student, entry))
          .sort(pinnedFirst),
        query,
      ).content.map((entry) => feedItem(world, student, entry)),
    );
  // A post that stands in an event is left out of the club's own list; the event's list below has
  // it.
  listOf('/api/zelClub/feed/posts/:id', ({ clubId, eventId }, id) => clubId === id && !eventId);
  listOf('/api/zelClub/feed/posts/zelEvent/:id', ({ eventId }, id) => eventId === id);
  listOf('/api/company/feed/posts/:id', ({ kind, companyId }, id) => kind !== 'INSPIRATION' && companyId === id);

  // The three routes differ only in the kind that is looked up together with the id.
  const single = (path: string, kind: PostKind) =>
    get(path, ({ world, student, params }) => {
      const found = world.posts.get(params.id, kind);
      if (!maySee(world, student, found)) throw forbidden();
      return postView(world, student, found);
    });
  single('/api/studentPost/:id', 'STUDENT_POST');
  single('/api/companyPost/:id', 'COMPANY_POST');
  single('/api/inspiration/:id', 'INSPIRATION');

  upload('/api/studentPost/createStudentPost', async ({ world, student, body: form }) => {
    const event = world.events.find(Number(form.text('zelEventId')));
    if (event && !world.events.isOpenTo(student.id, event)) throw forbidden();
    // The event decides the club, whatever club the form names. Without an event the form's club
    // counts, and an empty or unreadable number means no club.
    const clubId = event?.clubId ?? (Number(form.text('zelClubId')) || undefined);
    if (clubId && !world.clubs.all.some(({ id }) => id === clubId)) throw notFound();
    if (!world.clubs.isOpenTo(student.id, clubId)) throw forbidden();
    const files = form.files('image', 'images');
    // A caption or a picture is enough. A caption of spaces alone counts as none.
    if (!form.text('caption').trim() && files.length === 0) throw badRequest('EMPTY');
    // The pictures are kept in parallel, but Promise.all returns them in the order they were
    // chosen. If one fails, no post is made, since the array is touched only afterwards.
    const created: Post = {
      id: world.nextId(),
      kind: 'STUDENT_POST',
      studentId: student.id,
      clubId,
      eventId: event?.id,
      caption: form.text('caption'),
      pictures: await Promise.all(files.map((file) => world.uploads.keep(file))),
      hobbyIds: idsIn(form, 'hobbyIds'),
      created: serverTime(),
      important: false,
      asClub: world.clubs.isRunBy(student.id, clubId),
    };
    // New posts go first, because the feed shows the array in its own order.
    world.posts.all.unshift(created);
    return feedItem(world, student, created);
  });

  post('/api/studentPost/delete', v.object({ studentPostId: id }), ({ world, student, body }) => {
    const gone = world.posts.get(body.studentPostId, 'STUDENT_POST');
    // Authors may remove their own posts; for other people's posts it takes somebody who runs the
    // club or the event.
    if (gone.studentId !== student.id && !mayManage(world, student, gone)) throw forbidden();
    world.posts.all = world.posts.all.filter((entry) => entry !== gone);
  });
  // Here there is no exception for an author: only those who manage the club or the event may
  // remove it.
  remove('/api/zelClub/instagram/delete', v.object({ instagramPostId: id }), ({ world, student, body }) => {
    const gone = world.posts.get(body.instagramPostId, 'INSTAGRAM_POST');
    if (!mayManage(world, student, gone)) throw forbidden();
    world.posts.all = world.posts.all.filter((entry) => entry !== gone);
  });
  post(
    '/api/studentPost/important',
    v.object({ studentPostId: id, important: v.boolean() }),
    ({ world, student, body }) => {
      const pinned = world.posts.get(body.studentPostId, 'STUDENT_POST');
      // Being the author is not enough to pin. The same route also unpins, with important set to
      // false.
      if (!mayManage(world, student, pinned)) throw forbidden();
      pinned.important = body.important;
      return postView(world, student, pinned);
    },
  );
}
