import { CustomText } from '#/components/text/CustomText';
import { useAppSelector, usePages } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { UserActions } from '../actions';
import { StudentPages } from '../components/StudentPages';
import type { BuddyFriendshipDTO } from '../types';

const possessive = (name: string) => (name.endsWith('s') ? name : `${name}s`);

/** A student's buddies. */
export function BuddyListScreen({ route }: ScreenProps<'BuddyList'>) {
  const { studentId = null, name = '', title } = route.params ?? {};
  const ownId = useAppSelector((state) => state.user.current.studentId);
  const pages = usePages(UserActions.onGetApprovedBuddiesRequest, { studentId, size: 20 }, friendshipKey);
  const owner = studentId ?? ownId;
  const whose = studentId === null ? 'Dina' : possessive(name.split(' ')[0]);

  return (
    <StudentPages
      pages={pages}
      idOf={({ friend, requester }) => (String(friend.id) === String(owner) ? requester.id : friend.id)}
      header={
        <CustomText bold size="large" style={{ padding: 10 }}>
          {title ?? `${whose} buddies (${pages.total ?? pages.items.length})`}
        </CustomText>
      }
    />
  );
}

const friendshipKey = ({ friend, requester }: BuddyFriendshipDTO) => `${friend.id}-${requester.id}`;
