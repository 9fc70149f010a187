import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { useAppSelector } from '#/core/hooks';
import { isEqual } from '#/core/isEqual';
import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { getMembershipOffersSettings, toApplication } from '../application';
import { buildMemberParameterValues, expandAddressInformation } from '../memberParameterForm';
import { useApplication } from '../useApplication';
import { useMemberParameterForm } from '../useMemberParameterForm';
import { ApplicationForm } from './ApplicationForm';
import { MemberParameterFields } from './MemberParameterFields';

interface Props {
  selectedMembershipOffers: SelectedMembershipOffer[];
  popCount?: number;
}

/** One form for all that the chosen offers ask. Each club gets the answers to its own questions only. */
export function MemberParameterForm({ selectedMembershipOffers, popCount }: Props) {
  const { t } = useTranslation();
  const asked = useAppSelector(
    (state) => getMembershipOffersSettings({ state, membershipOffers: selectedMembershipOffers }),
    isEqual,
  ).map(({ memberParameters }) => memberParameters);
  const keys = expandAddressInformation(asked.flat());
  const checkedId = selectedMembershipOffers.find(({ personOfficialId }) => personOfficialId)?.personOfficialId;
  const { control, handleSubmit, reset, isChanged } = useMemberParameterForm(keys, undefined, checkedId);
  const { submit, sending, showSuccess } = useApplication(popCount, isChanged);

  const submitMemberParameters = handleSubmit((form) =>
    submit(
      selectedMembershipOffers.map((offer, index) =>
        toApplication(offer, buildMemberParameterValues(expandAddressInformation(asked[index]), form)),
      ),
      (members) => {
        reset(form);
        showSuccess(members);
      },
    ),
  );

  return (
    <ApplicationForm
      scrollToForm
      isSaving={sending}
      selectedMembershipOffers={selectedMembershipOffers}
      title={t('becomeMember.memberParameters')}
      info={t('becomeMember.enterMemberParametersInfo')}
      bar={
        <ActionButtonBar
          buttonText={t('general.actions.sendRequest')}
          loading={sending}
          onPress={submitMemberParameters}
        />
      }
    >
      <MemberParameterFields keys={keys} control={control} />
    </ApplicationForm>
  );
}
