import { ask } from '#/core/requests/ask';
import { slowService } from '#/shell/testing/slowService';
import { ZelProductActions } from '../actions';

const held = (studentId: number) => [{ userProductId: 5, student: { studentId } }];

test.each<[string, boolean, number | undefined, object[]]>([
  ['a friend’s ticket is passed on where only the answer was lost', true, undefined, []],
  ['one’s own as well, which shows who has it now', true, undefined, held(2)],
  ['a second try finds that the first has done it', true, 403, held(2)],
  ['it is not where nothing arrived', false, undefined, held(1)],
  ['nor where somebody else has it', false, 403, held(3)],
  ['nor where it can’t be any more', false, 409, []],
])('%s', async (_, isDone, status, current) => {
  const { call } = slowService();
  const seller = { entityType: 'ZEL_EVENT', entityId: 8 };
  const outcome = ask(ZelProductActions.onShareProductRequest, { userProductId: 5, studentId: 2, ...seller }).then(
    () => true,
    () => false,
  );
  await call('shareProduct').refuse(status);
  await call('userProduct/current?entityId=8&entityType=ZEL_EVENT').answer(current);
  expect(await outcome).toBe(isDone);
});
