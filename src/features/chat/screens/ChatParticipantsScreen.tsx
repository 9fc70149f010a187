/*
 * Lists a chat's participants from the store and loads nothing itself. Each row joins two sources:
 * the student as the chat holds them, and the buddy relation from the students known elsewhere in
 * the app. Rows that ask for verification all open the one sheet below the list.
 */
import { useRef } from 'react';
import { FlatList, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { buddiesSelector } from '#/core/selectors';
import { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
import { ChatParticipant } from '../components/ChatParticipant';
import { selectParticipants } from '../selectors';

/** Everybody in a chat, each with what one can do about being buddies. */
export function ChatParticipantsScreen({ route }: ScreenProps<'ChatParticipantsScreen'>) {
  const chatGroupId = Number(route.params.chatGroupId);
  const getVerified = useRef<SlideUpHandle>(null);
  // The ids looked up in known are taken from this list in its order. That order matters, as the
  // rows pair the two lists by position.
  const participants = useAppSelector((state) => selectParticipants(state, { chatGroupId }));
  // A relation that was changed anywhere in the app lies with the students that it knows.
  const known = useAppSelector((state) =>
    buddiesSelector(state, { buddyIdList: participants.map(({ student }) => student.id) }),
  );
  // known[index] must belong to the participant at the same index, so sorting or filtering only
  // one of the lists would show somebody else's relation. Where known has no relation, the
  // participant's own is used. Keys come from the entry's id, which is not the student's.
  return (
    <ScreenContainer bottomPadding={false} paddingHorizontal={0} style={{ backgroundColor: color.white }}>
      <FlatList
        data={participants}
        keyExtractor={({ id }) => `Buddy-${id}`}
        renderItem={({ item: { student }, index }) => (
          <ChatParticipant
            item={{ ...student, buddyRelation: known[index]?.buddyRelation ?? student.buddyRelation }}
            onGetVerified={() => getVerified.current?.present()}
          />
        )}
        ItemSeparatorComponent={() => <View style={{ height: 1, backgroundColor: color.slateLight }} />}
      />
      <GetVerifiedSlideUp slideUpRef={getVerified} triggeringFeature="BUDDY" />
    </ScreenContainer>
  );
}
