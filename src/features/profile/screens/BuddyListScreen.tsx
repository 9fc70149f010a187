/*
 * Shows a student's buddies, either fetched page by page or as a fixed set of students whose ids
 * came with the route. The route params make the choice: a list of ids in `data` leads to the
 * fixed set, anything else to the pages. Both ways put the same heading over the list, each with a
 * count of its own. Without a `studentId` the list is the signed-in student's.
 */
import { View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import { type RouteParams, type ScreenProps, useAppNavigation } from '#/core/navigation/routes';
import { useNameInHeader } from '#/core/navigation/useNameInHeader';
import { usePages } from '#/core/usePages';
import { useTranslation } from '#/i18n';
import { UserActions } from '../actions';
import { buddyOf } from '../buddySlice';
import { BuddyList } from '../components/BuddyList';
import { StudentPages } from '../components/StudentPages';
import type { BuddyFriendshipDTO } from '../types';

const PAGE_SIZE = 20;

type Params = NonNullable<RouteParams['BuddyList']>;

/**
 * English adds 's to every name. Other languages add a bare s, and none after a name that ends in
 * s: 'Bo' becomes 'Bos' while 'Lars' stays 'Lars'.
 */
function possessive(name: string, language: string) {
  if (language === 'en') return `${name}'s`;
  return name.endsWith('s') ? name : `${name}s`;
}

/** A student's buddies, or those of them who were named. */
export function BuddyListScreen({ route }: ScreenProps<'BuddyList'>) {
  // An empty `data` counts like a missing one and leads to the paged list, not to an empty page.
  const { data = [], ...params } = route.params ?? {};
  return data.length > 0 ? <NamedBuddies {...params} data={data} /> : <AllBuddies {...params} />;
}

function AllBuddies(params: Params) {
  const { studentId = null } = params;
  const userId = useAppSelector((state) => state.authentication.instance?.studentId);
  // A friendship names two students, so buddyOf must be told whose list this is in order to pick
  // the other one.
  const idOf = (friendship: BuddyFriendshipDTO) => buddyOf(friendship, studentId ?? userId).id;
  const pages = usePages(UserActions.onGetApprovedBuddiesRequest, { studentId, userId, size: PAGE_SIZE }, idOf);
  // Who is no buddy any more stays in sight, for second thoughts, but isn't counted.
  const parted = useAppSelector(({ buddy }) =>
    studentId === null
      ? pages.items.filter((item) => (buddy.list[idOf(item)]?.buddyRelation ?? 'BUDDY') !== 'BUDDY').length
      : 0,
  );
  // The count falls back to the loaded items while there is no total. With a total of 12 and two
  // parted, the heading says 10.
  return (
    <StudentPages
      pages={pages}
      pageSize={PAGE_SIZE}
      idOf={idOf}
      header={<Heading {...params} count={(pages.total ?? pages.items.length) - parted} />}
    />
  );
}

function NamedBuddies({ data, ...params }: Params & { data: number[] }) {
  const { useScreenPadding, addedPadding } = useBottomPadding(useAppNavigation());
  return (
    <ScreenContainer bottomPadding={useScreenPadding} paddingHorizontal={0} style={{ backgroundColor: color.white }}>
      <BuddyList
        vertical
        studentIdList={data}
        header={<Heading {...params} count={data.length} />}
        footer={<View style={{ height: addedPadding }} />}
      />
    </ScreenContainer>
  );
}

/**
 * A title from the route wins over both built ones.
 */
function Heading({ studentId = null, name, title, count }: Params & { count: number }) {
  const { t, language } = useTranslation();
  // A notification leads here without the name.
  const known = useAppSelector(({ buddy, user }) =>
    studentId === null ? user.current.fullName : buddy.list[studentId]?.fullName,
  );
  useNameInHeader(known);
  // Only the first word is used: 'Bo Ek' gives 'Bo'. Without a name this is an empty string, which
  // picks the title that names nobody.
  const [firstName] = (name ?? '').split(' ');
  const ownTitle = t('profile.students.yourBuddies', { count });
  const titleOfOthers = firstName
    ? t('profile.students.buddiesOf', { whose: possessive(firstName, language), count })
    : `zelBuddies (${count})`;
  return (
    <CustomText bold size="large" style={{ padding: 10 }}>
      {title ?? (studentId === null ? ownTitle : titleOfOthers)}
    </CustomText>
  );
}
