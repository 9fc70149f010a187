import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { CustomText } from '#/components/text/CustomText';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePages } from '#/core/usePages';
import { UniversityActions } from '#/features/education/actions';
import { useTranslation } from '#/i18n';
import { ClubRow } from '../components/ClubVerticalList';

/** All clubs of a university. */
export function MultipleZelClubsScreen({ route, navigation }: ScreenProps<'MultipleZelClubs'>) {
  const { t } = useTranslation();
  const { useScreenPadding, addedPadding } = useBottomPadding(navigation);
  const { institutionId } = route.params;
  const clubs = usePages(UniversityActions.onGetUniversityClubsRequest, { institutionId, size: 10 });
  return (
    <ScreenContainer bottomPadding={useScreenPadding}>
      <PagedList
        pages={clubs}
        renderItem={({ item }) => <ClubRow zelClubId={item.zelClubId ?? item.id ?? 0} />}
        header={
          clubs.total === undefined ? null : (
            <CustomText accessibilityRole="header" bold size="large">
              {t('zelSchool.zelClubsTitle', { count: clubs.total })}
            </CustomText>
          )
        }
        empty={t('zelClubsCard.emptyText')}
        contentContainerStyle={{ paddingBottom: addedPadding }}
      />
    </ScreenContainer>
  );
}
