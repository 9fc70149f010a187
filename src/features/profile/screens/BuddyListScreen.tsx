import { CustomText } from '#/components/text/CustomText';
import { useAppSelector, usePages } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { UserActions } from '../actions';
import { buddyOf } from '../buddySlice';
import { StudentPages } from '../components/StudentPages';
import type { BuddyFriendshipDTO } from '../types';

const PAGE_SIZE = 20;

function possessive(name: string, language: string) {
  if (language === 'en') return `${name}'s`;
  return name.endsWith('s') ? name : `${name}s`;
}

/** A student's buddies. */
export function BuddyListScreen({ route }: ScreenProps<'BuddyList'>) {
  const { t, language } = useTranslation();
  const { studentId = null, name = '', title } = route.params ?? {};
  const userId = useAppSelector((state) => state.authentication.instance?.studentId);
  const idOf = (friendship: BuddyFriendshipDTO) => buddyOf(friendship, studentId ?? userId).id;
  const pages = usePages(UserActions.onGetApprovedBuddiesRequest, { studentId, userId, size: PAGE_SIZE }, idOf);
  const count = pages.total ?? pages.items.length;
  const ownTitle = t('profile.students.yourBuddies', { count });
  const titleOfOthers = t('profile.students.buddiesOf', { whose: possessive(name.split(' ')[0], language), count });

  return (
    <StudentPages
      pages={pages}
      pageSize={PAGE_SIZE}
      idOf={idOf}
      header={
        <CustomText bold size="large" style={{ padding: 10 }}>
          {title ?? (studentId === null ? ownTitle : titleOfOthers)}
        </CustomText>
      }
    />
  );
}
