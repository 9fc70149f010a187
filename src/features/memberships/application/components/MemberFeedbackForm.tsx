import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { FormFields } from '#/components/containers/FormFields';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { closeScreen } from '#/core/navigation/closeScreen';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { ClubMessage } from '../../components/ClubMessage';
import { recordFor } from '../../ownRecords';
import type { MembershipOfferDTO } from '../../types';
import { toApplication } from '../application';
import { buildMemberParameterValues, expandAddressInformation } from '../memberParameterForm';
import { useApplication } from '../useApplication';
import { useMemberParameterForm } from '../useMemberParameterForm';
import { ApplicationOfferCover } from './ApplicationOfferCover';
import { MemberParameterFields } from './MemberParameterFields';

/** The answers of a request that the club wants to have completed, with what it has to say about them. */
export function MemberFeedbackForm({ offer }: { offer: MembershipOfferDTO }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { membershipOfferId, memberParameters } = offer;
  const record = useAppSelector(({ user }) => recordFor(user.memberships, offer, 'PENDING_USER_FEEDBACK'));
  const keys = expandAddressInformation(memberParameters);
  const { control, handleSubmit, isChanged } = useMemberParameterForm(keys, record);
  const { submit, sending } = useApplication(1, isChanged);

  const complete = handleSubmit((form) =>
    submit([toApplication({ membershipOfferId }, buildMemberParameterValues(keys, form))], () =>
      closeScreen(navigation),
    ),
  );

  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <FormFields isSaving={sending} style={[styles.page, { paddingBottom: BOTTOM_BAR_SPACE + bottom }]}>
        <ApplicationOfferCover membershipOfferId={membershipOfferId} />
        <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center">
          {t('becomeMember.enterMemberInfo')}
        </CustomText>
        {record?.feedbackReason && <ClubMessage text={record.feedbackReason} />}
        <View style={styles.box}>
          <MemberParameterFields keys={keys} control={control} />
        </View>
      </FormFields>
      <ActionButtonBar buttonText={t('general.actions.sendRequest')} loading={sending} onPress={complete} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: 15, padding: 10 },
  box: { gap: 10, padding: 10, borderRadius: 12, backgroundColor: color.white },
});
