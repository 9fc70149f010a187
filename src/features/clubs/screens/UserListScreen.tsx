import type { ReactElement } from 'react';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { usePages } from '#/core/usePages';
import { ZelEventActions } from '#/features/events/actions';
import { BuddyList } from '#/features/profile/components/BuddyList';
import type { StudentLook } from '#/features/profile/components/BuddyListItem';
import { StudentPages } from '#/features/profile/components/StudentPages';
import type { StudentSmallDTO } from '#/features/profile/types';
import { ZelClubActions } from '../actions';
import { useClubUsers } from '../useClubUsers';

interface Props {
  id: number;
  heading: (count: number) => ReactElement;
}

/** The people of a club or an event, as a notification names them. */
export function UserListScreen({ route }: ScreenProps<'UserList'>) {
  const { subTitle = '', header, zelClubId, zelEventId } = route.params ?? {};
  const heading = (count: number) => (
    <CustomText accessibilityRole="header" bold size="large" style={{ padding: 10 }}>
      {header || `${subTitle} (${count})`}
    </CustomText>
  );
  const List = LISTS[subTitle];
  const id = Number(subTitle === 'zelPromoters' ? zelEventId : zelClubId);
  return List && id ? <List id={id} heading={heading} /> : <People people={[]} status={null} heading={heading} />;
}

const PAGE_SIZE = 20;

function Members({ id, heading }: Props) {
  const members = usePages(ZelClubActions.onGetZelClubMembersRequest, { zelClubId: id, size: PAGE_SIZE });
  return (
    <StudentPages
      pages={members}
      pageSize={PAGE_SIZE}
      idOf={({ student }) => student?.id ?? 0}
      header={heading(members.total ?? members.items.length)}
    />
  );
}

function Owners({ id, heading }: Props) {
  const { users, roleOf, isKnown, state, load } = useClubUsers(id);
  const status = isKnown ? null : <LoadStatus state={state} onRetry={load} />;
  return <People people={users} status={status} heading={heading} subInfo={roleOf} />;
}

function Promoters({ id, heading }: Props) {
  const promoters = useAppSelector(({ zelEvent }) => zelEvent.items[id]?.zelEventPromoters);
  const { state, load } = useLoad(promoters ? null : String(id), (cb) =>
    ZelEventActions.onGetZelEventRequest({ zelEventId: id }, cb),
  );
  const status = promoters || state === 'done' ? null : <LoadStatus state={state} onRetry={load} />;
  return <People people={promoters ?? []} status={status} heading={heading} />;
}

const LISTS: Record<string, typeof Members | undefined> = {
  zelMembers: Members,
  zelOwners: Owners,
  zelPromoters: Promoters,
};

interface PeopleProps extends Pick<Props, 'heading'>, Pick<StudentLook, 'subInfo'> {
  people: { student?: StudentSmallDTO | null }[];
  /** Stands there until they are known. */
  status: ReactElement | null;
}

function People({ people, status, heading, subInfo }: PeopleProps) {
  return (
    <ScreenContainer paddingHorizontal={0} style={{ backgroundColor: color.white }}>
      {status ?? heading(people.length)}
      <BuddyList vertical studentList={people.flatMap(({ student }) => student ?? [])} subInfo={subInfo} />
    </ScreenContainer>
  );
}
