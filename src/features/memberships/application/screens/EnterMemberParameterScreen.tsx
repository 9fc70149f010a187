import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { MembershipActions } from '../../actions';
import { MemberFeedbackForm } from '../components/MemberFeedbackForm';
import { MemberParameterForm } from '../components/MemberParameterForm';

/** What the clubs of an application want to know, or what one of them asks once more. */
export function EnterMemberParameterScreen({ route }: ScreenProps<'EnterMemberParameter'>) {
  const { type, selectedMembershipOffers = [], popCount } = route.params;
  const [offer] = selectedMembershipOffers;
  return type === 'MEMBER_PARAMETERS_FEEDBACK' && offer ? (
    <Feedback membershipOfferId={offer.membershipOfferId} />
  ) : (
    <MemberParameterForm selectedMembershipOffers={selectedMembershipOffers} popCount={popCount} />
  );
}

function Feedback({ membershipOfferId }: { membershipOfferId: number }) {
  const offer = useAppSelector(({ membership }) => membership.items[membershipOfferId]);
  // Copies of an offer often leave out what it asks.
  const { state, load } = useLoad(offer?.memberParameters ? null : String(membershipOfferId), (cb) =>
    MembershipActions.onGetMembershipOfferRequest({ membershipOfferId }, cb),
  );
  if (offer && state === 'done') return <MemberFeedbackForm offer={offer} />;
  return (
    <ScreenContainer>
      <LoadStatus state={state} onRetry={load} />
    </ScreenContainer>
  );
}
