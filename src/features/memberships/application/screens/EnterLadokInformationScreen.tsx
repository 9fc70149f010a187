import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useState } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import * as v from 'valibot';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps, SelectedMembershipOffer } from '#/core/navigation/routes';
import { tellFailure } from '#/core/requests/tellFailure';
import { useForm } from '#/core/useForm';
import { useSend } from '#/core/useSend';
import { ZelClubActions } from '#/features/clubs/actions';
import { useTranslation } from '#/i18n';
import { useHoldOnChange } from '#/platform/window/secondTap';
import { ApplicationForm } from '../components/ApplicationForm';
import { LockedField } from '../components/LockedField';
import { officialId } from '../memberParameterForm';
import { useApplication } from '../useApplication';

const schema = v.object({ personOfficialId: officialId });

/** What the student records said, as the application carries it on. */
type LadokVerificationResult = Pick<
  SelectedMembershipOffer,
  'ladokApproved' | 'ladokDeclined' | 'memberParameters' | 'personOfficialId'
>;

/** Asks the national student records about the applicant: whom they know needs nobody's approval. */
export function EnterLadokInformationScreen({ route }: ScreenProps<'EnterLadokInformation'>) {
  const { t } = useTranslation();
  const { membershipOfferId, selectedMembershipOffers = [], popCount } = route.params;
  const club = useAppSelector(({ membership }) => membership.items[membershipOfferId]?.zelClub);
  const known = useAppSelector(({ user }) => user.current.personOfficialId) ?? '';
  const { control, handleSubmit } = useForm({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    defaultValues: { personOfficialId: known },
  });
  const { errors } = useFormState({ control });
  const [verify, verifying] = useSend(ZelClubActions.onVerifyLadokMemberRequest);
  const [result, setResult] = useState<LadokVerificationResult | null>(null);
  useHoldOnChange(result);
  const { advance, sending } = useApplication(popCount);

  const check = handleSubmit(({ personOfficialId }) =>
    verify(
      { personOfficialId, zelClubId: club?.zelClubId ?? 0, membershipOfferId },
      {
        onDone: (memberParameters = []) =>
          setResult({ ladokApproved: true, ladokDeclined: false, memberParameters, personOfficialId }),
        onFailed: (error) => {
          // Records that could not be asked have declined nobody.
          if (!error.isRefusal) tellFailure(error);
          else setResult({ ladokApproved: false, ladokDeclined: true, memberParameters: [], personOfficialId });
        },
      },
    ),
  );
  const continueAfterLadok = () =>
    advance(
      selectedMembershipOffers.map((offer) =>
        offer.membershipOfferId === membershipOfferId ? { ...offer, ...result } : offer,
      ),
    );
  const declined = t('becomeMember.sendManualRequest');

  return (
    <ApplicationForm
      isSaving={verifying || sending}
      selectedMembershipOffers={selectedMembershipOffers}
      title={t('becomeMember.ladokVerification')}
      info={t('becomeMember.ladokVerificationInfo', { zelClubName: club?.zelClubName })}
      bar={
        result ? (
          <ActionButtonBar
            buttonText={result.ladokApproved ? t('general.actions.okay') : declined}
            loading={sending}
            onPress={continueAfterLadok}
          />
        ) : (
          <ActionButtonBar buttonText={t('general.actions.sendRequest')} loading={verifying} onPress={check} />
        )
      }
    >
      {result ? (
        <View style={styles.result}>
          <CustomText bold size="gigantic" textAlign="center">
            {t(result.ladokApproved ? 'becomeMember.LADOK_APPROVED' : 'becomeMember.LADOK_DECLINED')}
          </CustomText>
          <MaterialCommunityIcons
            name={result.ladokApproved ? 'check-circle' : 'close-circle'}
            size={120}
            color={result.ladokApproved ? color.green : color.red}
          />
        </View>
      ) : (
        <>
          {known ? (
            <LockedField field="personOfficialId" value={known} error={errors.personOfficialId} />
          ) : (
            <FormTextInput
              control={control}
              name="personOfficialId"
              header={t('becomeMember.personOfficialId')}
              placeholder={t('general.actions.writeAnswerPlaceholder')}
              multiline={false}
            />
          )}
          <CustomText bold textAlign="center">
            {t('becomeMember.automaticLadokInfo')}
          </CustomText>
          {LOADED.map((key) => (
            <View key={key} style={styles.loaded}>
              <MaterialIcons name="check" size={20} color={color.azureBlue} />
              <CustomText>{t(key)}</CustomText>
            </View>
          ))}
        </>
      )}
    </ApplicationForm>
  );
}

const LOADED = ['becomeMember.email', 'becomeMember.personOfficialIdText', 'becomeMember.addressInformation'] as const;

const styles = StyleSheet.create({
  result: { alignItems: 'center', gap: 15, paddingVertical: 15 },
  loaded: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
