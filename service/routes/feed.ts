import { type Call, forbidden, page, Refusal, readForm, serverTime } from '../http';
import type { Router } from '../router';
import { clubs } from '../world/clubs';
import { companies, type Mark, type Post } from '../world/posts';
import type { Student } from '../world/types';
import type { World } from '../world/world';

type Target = Pick<Mark, 'entityType' | 'entityId'>;

export function feedRoutes({ get, post, delete: remove }: Router, getWorld: () => World) {
  /** Between the posts stand cards that lead on: people, clubs and companies one may want to know. */
  function cardsFor(student: Student, number: number) {
    const world = getWorld();
    if (number === 0) {
      const best = [...world.students]
        .filter(({ firstName }) => firstName)
        .map((entry) => ({ entry, zelCoins: world.full(student, entry).zelCoins }))
        .sort((a, b) => b.zelCoins - a.zelCoins);
      const place = (index: number) => ({
        ...world.small(student, best[index].entry.id),
        zelCoins: best[index].zelCoins,
      });
      return [
        { feedPostType: 'relatedStudents', objects: world.smalls(student, world.relatedIds(student)).slice(0, 8) },
        {
          feedPostType: 'totalZelCoinsRating',
          object: {
            firstPosition: place(0),
            secondPosition: place(1),
            thirdPosition: place(2),
            fourthPosition: place(3),
            loggedInPosition: best.findIndex(({ entry }) => entry.id === student.id) + 1,
          },
        },
      ];
    }
    if (number === 1) return [{ feedPostType: 'relatedCompanies', objects: companies }];
    if (number === 2) return [{ feedPostType: 'relatedZelClubs', objects: clubs }];
    const buddy = world
      .buddyIds(student.id)
      .find((id) => !world.givers(id).some(({ giverId }) => giverId === student.id));
    return number === 3 && buddy ? [{ feedPostType: 'zelTraitStudent', object: world.small(student, buddy) }] : [];
  }

  get('/api/student/feed/posts', ({ student, query }) => {
    const { content, number } = page(getWorld().posts, query);
    const items: unknown[] = content.map((entry) => getWorld().feedItem(student, entry));
    if (items.length > 0) {
      cardsFor(student, number).forEach((card, index) => {
        items.splice(3 + index * 4, 0, card);
      });
    }
    return items;
  });

  // Posts

  post('/api/studentPost/createStudentPost', async (call: Call) => {
    const { student } = call;
    const form = await readForm(call);
    const files = [...form.files('image'), ...form.files('images')];
    const pictures = await Promise.all(
      files.map(async (file) => getWorld().keepUpload(file.type, Buffer.from(await file.arrayBuffer()))),
    );
    if (!form.text('caption').trim() && pictures.length === 0) throw new Refusal(400, 'EMPTY');
    const created: Post = {
      id: getWorld().nextId(),
      kind: 'STUDENT_POST',
      studentId: student.id,
      zelClubId: Number(form.text('zelClubId')) || undefined,
      caption: form.text('caption'),
      pictures,
      hobbyIds: form.text('hobbyIds').split(',').filter(Boolean).map(Number),
      created: serverTime(),
      important: false,
    };
    getWorld().posts.unshift(created);
    return getWorld().feedItem(student, created);
  });
  post('/api/studentPost/delete', ({ student, body }: Call<{ studentPostId: number }>) => {
    const world = getWorld();
    const gone = world.post(body.studentPostId, 'STUDENT_POST');
    if (gone.studentId !== student.id) throw forbidden();
    world.posts = world.posts.filter((entry) => entry !== gone);
  });
  post('/api/studentPost/important', ({ student, body }: Call<{ studentPostId: number; important: boolean }>) => {
    const pinned = getWorld().post(body.studentPostId, 'STUDENT_POST');
    pinned.important = body.important;
    return getWorld().postView(student, pinned);
  });
  get('/api/studentPost/:id', ({ student, params }) =>
    getWorld().postView(student, getWorld().post(params.id, 'STUDENT_POST')),
  );
  get('/api/companyPost/:id', ({ student, params }) =>
    getWorld().postView(student, getWorld().post(params.id, 'COMPANY_POST')),
  );
  post('/api/abusive/report', ({ student, body }: Call<Target>) =>
    getWorld().mark(getWorld().reports, student.id, body),
  );

  // Likes and follows

  for (const [name, list] of [
    ['like', 'likes'],
    ['follow', 'follows'],
  ] as const) {
    post(`/api/${name}/create`, ({ student, body }: Call<Target>) =>
      getWorld().mark(getWorld()[list], student.id, body),
    );
    remove(`/api/${name}/deleteUsingEntityTypeAndEntityId`, ({ student, body }: Call<Target>) => {
      const world = getWorld();
      const own = world.marksOn(world[list], body).find(({ studentId }) => studentId === student.id);
      world[list] = world[list].filter((mark) => mark !== own);
    });
    get(`/api/${name}/get`, ({ student, query }) => {
      const marks = getWorld().marksOn(getWorld()[list], query as unknown as Target);
      const people = marks.map(({ id, studentId }) => ({
        id,
        likeId: id,
        student: getWorld().small(student, studentId),
      }));
      return page(people, query);
    });
  }

  // Comments

  get('/api/comment/get', ({ student, query }) =>
    page(
      getWorld()
        .commentsOn(query as unknown as Target)
        .map((comment) => getWorld().commentView(student, comment)),
      query,
    ),
  );
  const ownComment = (student: Student, id: unknown) => {
    const comment = getWorld().comments.find((entry) => entry.id === Number(id));
    if (!comment) throw new Refusal(404, 'NOT_FOUND');
    if (comment.studentId !== student.id) throw forbidden();
    return comment;
  };
  get('/api/comment/:id', ({ student, params }) => {
    const comment = getWorld().comments.find(({ id }) => id === Number(params.id));
    if (!comment) throw new Refusal(404, 'NOT_FOUND');
    return getWorld().commentView(student, comment);
  });
  post('/api/comment/create', ({ student, body }: Call<Target & { content: string }>) => {
    if (!body.content?.trim()) throw new Refusal(400, 'EMPTY');
    return getWorld().commentView(student, getWorld().comment(student.id, body, body.content));
  });
  post('/api/comment/updateComment', ({ student, body }: Call<{ commentId: number; content: string }>) => {
    const comment = ownComment(student, body.commentId);
    comment.content = body.content;
    return getWorld().commentView(student, comment);
  });
  remove('/api/comment/delete', ({ student, body }: Call<{ commentId: number }>) => {
    const world = getWorld();
    const gone = ownComment(student, body.commentId);
    world.comments = world.comments.filter(
      ({ id, entityType, entityId }) => id !== gone.id && !(entityType === 'COMMENT' && entityId === gone.id),
    );
  });
}
