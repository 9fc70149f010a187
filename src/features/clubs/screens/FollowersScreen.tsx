import { CustomText } from '#/components/text/CustomText';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePages } from '#/core/usePages';
import { FollowActions } from '#/features/feed/actions';
import { StudentPages } from '#/features/profile/components/StudentPages';
import { useTranslation } from '#/i18n';

const PAGE_SIZE = 15;

/** Who follows a club. */
export function FollowersScreen({ route }: ScreenProps<'Followers'>) {
  const { t } = useTranslation();
  const { zelClubId: entityId } = route.params;
  const followers = usePages(FollowActions.onGetEntityFollowersRequest, { entityType: 'ZEL_CLUB', entityId });
  return (
    <StudentPages
      pages={followers}
      pageSize={PAGE_SIZE}
      idOf={({ student }) => student?.id ?? 0}
      header={
        <CustomText accessibilityRole="header" bold size="huge" style={{ padding: 10 }}>
          {t('zelClub.followersScreenTitle', { count: followers.total ?? followers.items.length })}
        </CustomText>
      }
    />
  );
}
