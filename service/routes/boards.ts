import { type Call, findById, readForm } from '../http';
import type { Router } from '../router';
import { boardView } from '../views/posts';
import { serverTime } from '../world/time';
import type { Board, Post, Student } from '../world/types';
import type { World } from '../world/world';

interface BoardForm {
  inspirationCollectionId?: number;
  title: string;
  caption: string;
  hobby?: { hobbyId?: number };
}

const ownBoard = (world: World, student: Student, id: unknown) => findById(world.boardsOf(student.id), id);

function ownPicture(world: World, student: Student, id: unknown) {
  const picture = world.post(id, 'INSPIRATION');
  ownBoard(world, student, picture.boardId);
  return picture;
}

const addPicture = (world: World, board: Board, caption: string, pictures: string[]) =>
  world.posts.unshift({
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

export function boardRoutes({ get, post, delete: remove }: Router) {
  get('/api/inspirationCollection/:id', ({ world, student, params }) =>
    boardView(world, student, findById(world.boards, params.id)),
  );
  get('/api/student/:id/inspirationCollections', ({ world, student, params }) =>
    world.boardsOf(Number(params.id)).map((board) => boardView(world, student, board)),
  );

  post(
    '/api/student/setInspirationCaption',
    ({ world, student, body }: Call<{ caption: string; inspirationId: number }>) => {
      ownPicture(world, student, body.inspirationId).caption = body.caption;
    },
  );
  post('/api/student/addInspiration', async (call: Call) => {
    const { world, student } = call;
    const form = await readForm(call);
    const board = ownBoard(world, student, form.text('collectionId'));
    for (const file of form.files('file')) {
      addPicture(world, board, form.text('caption'), [await world.keepUpload(file)]);
    }
    return boardView(world, student, board);
  });
  post('/api/student/pinInspiration', async (call: Call) => {
    const { world, student } = call;
    const form = await readForm(call);
    const board = ownBoard(world, student, form.text('inspirationCollectionId'));
    const source = world.post(form.text('inspirationId'), 'INSPIRATION');
    addPicture(world, board, form.text('caption'), source.pictures);
    return boardView(world, student, board);
  });
  post('/api/student/deleteInspiration/:collectionId', ({ world, student, body }: Call<{ inspirationId: number }>) => {
    const gone = ownPicture(world, student, body.inspirationId);
    world.posts = world.posts.filter((entry) => entry !== gone);
  });

  post('/api/student/createInspirationCollection', ({ world, student, body }: Call<BoardForm>) => {
    const { title, caption, hobby } = body;
    const position = world.boardsOf(student.id).length + 1;
    const board = { id: world.nextId(), studentId: student.id, title, caption, hobbyId: hobby?.hobbyId, position };
    world.boards.push(board);
    return boardView(world, student, board);
  });
  post('/api/student/updateInspirationCollection', ({ world, student, body }: Call<BoardForm>) => {
    const { title, caption, hobby, inspirationCollectionId } = body;
    const board = ownBoard(world, student, inspirationCollectionId);
    Object.assign(board, { title, caption, hobbyId: hobby?.hobbyId });
    return boardView(world, student, board);
  });
  remove(
    '/api/student/deleteInspirationCollection',
    ({ world, student, body }: Call<{ inspirationCollectionId: number }>) => {
      const gone = ownBoard(world, student, body.inspirationCollectionId);
      world.boards = world.boards.filter((entry) => entry !== gone);
      world.posts = world.posts.filter(({ boardId }) => boardId !== gone.id);
    },
  );
  post(
    '/api/inspirationCollection/setPosition',
    ({ world, student, body }: Call<{ inspirationCollectionId: number; position: number }[]>) => {
      for (const { inspirationCollectionId, position } of body) {
        ownBoard(world, student, inspirationCollectionId).position = position;
      }
    },
  );
}
