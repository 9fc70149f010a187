import { type Call, Refusal, readForm, serverTime } from '../http';
import type { Router } from '../router';
import type { Student } from '../world/types';
import type { World } from '../world/world';

interface BoardForm {
  inspirationCollectionId?: number;
  title: string;
  caption: string;
  hobby?: { hobbyId?: number };
}

export function boardRoutes({ get, post, delete: remove }: Router, getWorld: () => World) {
  const ownBoard = (student: Student, id: unknown) => {
    const board = getWorld().boards.find((entry) => entry.id === Number(id) && entry.studentId === student.id);
    if (!board) throw new Refusal(404, 'NOT_FOUND');
    return board;
  };
  const ownPicture = (student: Student, id: unknown) => {
    const picture = getWorld().post(id, 'INSPIRATION');
    ownBoard(student, picture.boardId);
    return picture;
  };

  get('/api/inspirationCollection/:id', ({ student, params }) => {
    const board = getWorld().boards.find(({ id }) => id === Number(params.id));
    if (!board) throw new Refusal(404, 'NOT_FOUND');
    return getWorld().board(student, board);
  });
  get('/api/student/:id/inspirationCollections', ({ student, params }) =>
    getWorld()
      .boardsOf(Number(params.id))
      .map((board) => getWorld().board(student, board)),
  );
  get('/api/inspiration/:id', ({ student, params }) =>
    getWorld().postView(student, getWorld().post(params.id, 'INSPIRATION')),
  );

  post('/api/student/setInspirationCaption', ({ student, body }: Call<{ caption: string; inspirationId: number }>) => {
    ownPicture(student, body.inspirationId).caption = body.caption;
  });
  post('/api/student/addInspiration', async (call: Call) => {
    const form = await readForm(call);
    const board = ownBoard(call.student, form.text('collectionId'));
    for (const file of [...form.files('file'), ...form.files('files')]) {
      getWorld().posts.unshift({
        id: getWorld().nextId(),
        kind: 'INSPIRATION',
        studentId: call.student.id,
        boardId: board.id,
        caption: form.text('caption'),
        pictures: [getWorld().keepUpload(file.type, Buffer.from(await file.arrayBuffer()))],
        hobbyIds: [],
        created: serverTime(),
        important: false,
      });
    }
    return getWorld().board(call.student, board);
  });
  post('/api/student/pinInspiration', async (call: Call) => {
    const form = await readForm(call);
    const board = ownBoard(call.student, form.text('inspirationCollectionId'));
    const source = getWorld().post(form.text('inspirationId'), 'INSPIRATION');
    getWorld().posts.unshift({
      ...source,
      id: getWorld().nextId(),
      studentId: call.student.id,
      boardId: board.id,
      caption: form.text('caption') || source.caption,
      created: serverTime(),
    });
    return getWorld().board(call.student, board);
  });
  post('/api/student/deleteInspiration/:collectionId', ({ student, body }: Call<{ inspirationId: number }>) => {
    const gone = ownPicture(student, body.inspirationId);
    getWorld().posts = getWorld().posts.filter((entry) => entry !== gone);
  });

  post('/api/student/createInspirationCollection', ({ student, body }: Call<BoardForm>) => {
    const { title, caption, hobby } = body;
    const position = getWorld().boardsOf(student.id).length + 1;
    const board = { id: getWorld().nextId(), studentId: student.id, title, caption, hobbyId: hobby?.hobbyId, position };
    getWorld().boards.push(board);
    return getWorld().board(student, board);
  });
  post('/api/student/updateInspirationCollection', ({ student, body }: Call<BoardForm>) => {
    const { title, caption, hobby, inspirationCollectionId } = body;
    const board = Object.assign(ownBoard(student, inspirationCollectionId), {
      title,
      caption,
      hobbyId: hobby?.hobbyId,
    });
    return getWorld().board(student, board);
  });
  remove('/api/student/deleteInspirationCollection', ({ student, body }: Call<{ inspirationCollectionId: number }>) => {
    const world = getWorld();
    const gone = ownBoard(student, body.inspirationCollectionId);
    world.boards = world.boards.filter((entry) => entry !== gone);
    world.posts = world.posts.filter(({ boardId }) => boardId !== gone.id);
  });
  post(
    '/api/inspirationCollection/setPosition',
    ({ student, body }: Call<{ inspirationCollectionId: number; position: number }[]>) => {
      for (const { inspirationCollectionId, position } of body)
        ownBoard(student, inspirationCollectionId).position = position;
    },
  );
}
