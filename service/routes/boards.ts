import * as v from 'valibot';
import { findById } from '../http';
import type { Router } from '../router';
import { id, text } from '../schemas';
import { boardView } from '../views/posts';
import type { Board, Post } from '../world/posts';
import type { Student } from '../world/students';
import { serverTime } from '../world/time';
import type { World } from '../world/world';

const board = { title: text, caption: text, hobby: v.nullish(v.object({ hobbyId: v.nullish(id) })) };
const boardId = { inspirationCollectionId: id };

const ownBoard = (world: World, student: Student, id: unknown) => findById(world.posts.boardsOf(student.id), id);

function ownPicture(world: World, student: Student, id: unknown) {
  const picture = world.posts.get(id, 'INSPIRATION');
  ownBoard(world, student, picture.boardId);
  return picture;
}

const addPicture = (world: World, board: Board, caption: string, pictures: string[]) =>
  world.posts.all.unshift({
    id: world.nextId(),
    kind: 'INSPIRATION',
    studentId: board.studentId,
    boardId: board.id,
    caption,
    pictures,
    hobbyIds: [],
    created: serverTime(),
    important: false,
    asClub: false,
  } satisfies Post);

export function boardRoutes({ get, post, upload, delete: remove }: Router) {
  get('/api/inspirationCollection/:id', ({ world, student, params }) =>
    boardView(world, student, findById(world.posts.boards, params.id)),
  );
  get('/api/student/:id/inspirationCollections', ({ world, student, params }) =>
    world.posts.boardsOf(Number(params.id)).map((board) => boardView(world, student, board)),
  );

  post(
    '/api/student/setInspirationCaption',
    v.object({ caption: text, inspirationId: id }),
    ({ world, student, body }) => {
      ownPicture(world, student, body.inspirationId).caption = body.caption;
    },
  );
  upload('/api/student/addInspiration', async ({ world, student, body: form }) => {
    const board = ownBoard(world, student, form.text('collectionId'));
    for (const file of form.files('file')) {
      addPicture(world, board, form.text('caption'), [await world.uploads.keep(file)]);
    }
    return boardView(world, student, board);
  });
  upload('/api/student/pinInspiration', ({ world, student, body: form }) => {
    const board = ownBoard(world, student, form.text('inspirationCollectionId'));
    const source = world.posts.get(form.text('inspirationId'), 'INSPIRATION');
    addPicture(world, board, form.text('caption'), source.pictures);
    return boardView(world, student, board);
  });
  post('/api/student/deleteInspiration/:collectionId', v.object({ inspirationId: id }), ({ world, student, body }) => {
    const gone = ownPicture(world, student, body.inspirationId);
    world.posts.all = world.posts.all.filter((entry) => entry !== gone);
  });

  post('/api/student/createInspirationCollection', v.object(board), ({ world, student, body }) => {
    const { title, caption, hobby } = body;
    const position = world.posts.boardsOf(student.id).length + 1;
    const hobbyId = hobby?.hobbyId ?? undefined;
    const created = { id: world.nextId(), studentId: student.id, title, caption, hobbyId, position };
    world.posts.boards.push(created);
    return boardView(world, student, created);
  });
  post('/api/student/updateInspirationCollection', v.object({ ...board, ...boardId }), ({ world, student, body }) => {
    const { title, caption, hobby, inspirationCollectionId } = body;
    const changed = ownBoard(world, student, inspirationCollectionId);
    Object.assign(changed, { title, caption, hobbyId: hobby?.hobbyId });
    return boardView(world, student, changed);
  });
  remove('/api/student/deleteInspirationCollection', v.object(boardId), ({ world, student, body }) => {
    const gone = ownBoard(world, student, body.inspirationCollectionId);
    world.posts.boards = world.posts.boards.filter((entry) => entry !== gone);
    world.posts.all = world.posts.all.filter(({ boardId }) => boardId !== gone.id);
  });
  post(
    '/api/inspirationCollection/setPosition',
    v.array(v.object({ ...boardId, position: v.number() })),
    ({ world, student, body }) => {
      for (const { inspirationCollectionId, position } of body) {
        ownBoard(world, student, inspirationCollectionId).position = position;
      }
    },
  );
}
