import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePages } from '#/core/usePages';
import { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
import { useTranslation } from '#/i18n';
import { ZelClubActions } from '../actions';
import { ClubMemberRow } from '../components/ClubMemberRow';

/** A club's members, for those who run it. */
export function MembersScreen({ route, navigation }: ScreenProps<'Members'>) {
  const { t } = useTranslation();
  const { zelClubId, name } = route.params;
  const getVerified = useRef<SlideUpHandle>(null);
  const members = usePages(ZelClubActions.onGetPendingZelClubMembersRequest, {
    zelClubId,
    size: 20,
    zelMemberStatuses: 'MEMBER',
  });
  return (
    <ScreenContainer paddingHorizontal={0} style={styles.screen}>
      <PagedList
        pages={members}
        separator
        renderItem={({ item }) => <ClubMemberRow member={item} onGetVerified={() => getVerified.current?.present()} />}
        header={
          <View style={styles.header}>
            {members.total !== undefined && (
              <CustomText accessibilityRole="header" bold size="huge">
                {t('zelClub.membersScreenTitle', { numberOfMembers: members.total })}
              </CustomText>
            )}
            <BasicButton
              buttonColor={color.azureBlue}
              textColor={color.white}
              text={t('zelClub.handleMemberRequests')}
              onPress={() => navigation.push('MemberRequests', { name, zelClubId })}
            />
          </View>
        }
        empty={t('shell.nobodyHere')}
      />
      <GetVerifiedSlideUp slideUpRef={getVerified} triggeringFeature="BUDDY" />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  header: { alignItems: 'flex-start', gap: 10, padding: 10 },
});
