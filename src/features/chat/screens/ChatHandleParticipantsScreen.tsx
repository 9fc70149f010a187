/*
 * Edits a chat's participants from a list kept in local state, which is what the picker draws. A
 * press changes that list first and then dispatches an add or delete request for that one student.
 * The request carries a callback built by undo, which reverses the local change if an error comes
 * back.
 */
import { useState } from 'react';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { isRefused, type RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import type { StudentSmallDTO } from '#/features/profile/types';
import { ChatActions } from '../actions';
import { StudentPicker, tellFull } from '../components/StudentPicker';
import { selectParticipants } from '../selectors';

/** Changes who takes part: each press is sent at once, and taken back when it is refused. */
export function ChatHandleParticipantsScreen({ route }: ScreenProps<'ChatHandleParticipantsScreen'>) {
  const chatGroupId = Number(route.params.chatGroupId);
  const dispatch = useAppDispatch();
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  const participants = useAppSelector((state) => selectParticipants(state, { chatGroupId }));
  // The initializer runs on the first render only, so later changes of the participants in the
  // store don't reach this list. The signed-in student is left out of it; without a signed-in id
  // nobody is filtered.
  const [chosen, setChosen] = useState(() =>
    participants.map(({ student }) => student).filter(({ id }) => id !== ownId),
  );

  // Both updates start from the latest list, not from the one at the time of the press, because an
  // undo may run after further presses. With 5 and then 7 added, a refusal of 5 leaves 7 in place.
  const add = (student: StudentSmallDTO) => setChosen((now) => [...now, student]);
  const remove = (student: StudentSmallDTO) => setChosen((now) => now.filter(({ id }) => id !== student.id));
  const change = ({ id }: StudentSmallDTO) => ({
    chatGroupId,
    chatGroupParticipants: [{ student: { studentId: id } }],
  });
  // Takes the inverse of the change just made. Adding passes tellWhy, so that a refusal is told as
  // a full chat; removing keeps the general message.
  const undo =
    (takeBack: () => void, tell = tellFailure) =>
    (error: RequestError | null) => {
      // The callback also runs without an error, and then the list already stands as it should.
      if (!error) return;
      takeBack();
      tell(error);
    };
  // Others may have filled the chat meanwhile.
  const tellWhy = (error: unknown) => (isRefused(error) ? tellFull() : tellFailure(error));

  return (
    <ScreenContainer bottomPadding={false} paddingHorizontal={0} style={{ backgroundColor: color.white }}>
      <StudentPicker
        chosen={chosen}
        onAdd={(student) => {
          add(student);
          dispatch(
            ChatActions.onAddChatGroupParticipantsRequest(
              change(student),
              undo(() => remove(student), tellWhy),
            ),
          );
        }}
        onRemove={(student) => {
          remove(student);
          dispatch(
            ChatActions.onDeleteChatGroupParticipantsRequest(
              change(student),
              undo(() => add(student)),
            ),
          );
        }}
      />
    </ScreenContainer>
  );
}
