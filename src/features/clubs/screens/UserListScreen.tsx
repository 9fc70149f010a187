import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { usePages } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { BuddyList } from '#/features/profile/components/BuddyList';
import { StudentPages } from '#/features/profile/components/StudentPages';
import { ZelClubActions } from '../actions';
import { useClubUsers } from '../useClubUsers';

/** The people of a club, as a notification names them: its members, or who runs it. */
export function UserListScreen({ route }: ScreenProps<'UserList'>) {
  const { subTitle = '', header, zelClubId } = route.params ?? {};
  const People = subTitle === 'zelOwners' ? Owners : Members;
  return (
    <People
      zelClubId={Number(zelClubId)}
      heading={(count) => (
        <CustomText accessibilityRole="header" bold size="large" style={{ padding: 10 }}>
          {header || `${subTitle} (${count})`}
        </CustomText>
      )}
    />
  );
}

interface Props {
  zelClubId: number;
  heading: (count: number) => React.ReactElement;
}

const PAGE_SIZE = 20;

function Members({ zelClubId, heading }: Props) {
  const members = usePages(ZelClubActions.onGetZelClubMembersRequest, { zelClubId, size: PAGE_SIZE });
  return (
    <StudentPages
      pages={members}
      pageSize={PAGE_SIZE}
      idOf={({ student }) => student?.id ?? 0}
      header={heading(members.total ?? members.items.length)}
    />
  );
}

function Owners({ zelClubId, heading }: Props) {
  const { users, isKnown, failed, load } = useClubUsers(zelClubId);
  return (
    <ScreenContainer paddingHorizontal={0} style={{ backgroundColor: color.white }}>
      {isKnown ? heading(users.length) : <LoadStatus failed={failed} onRetry={load} />}
      <BuddyList
        vertical
        studentIdList={users.flatMap(({ student }) => student?.id ?? [])}
        subInfo={`zelClub-${zelClubId}-role`}
      />
    </ScreenContainer>
  );
}
