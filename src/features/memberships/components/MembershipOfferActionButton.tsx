/*
 * Turns the verdict of offerControl on one offer into what the student sees: a status, a refusal,
 * a loading button, a scanner or the next step. A membership code feeds into that verdict, so a
 * verified scan can change what is shown. The same code then travels with the offer into the
 * application. New offers go through useApplication, while completing and paying go through
 * useMemberSteps.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import { BasicButton, type BasicButtonProps } from '#/components/buttons/BasicButton';
import { QRCodeScannerModal } from '#/components/inputs/QRCodeScannerModal';
import { color, constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { useApplication } from '../application/useApplication';
import { useMemberSteps } from '../application/useMemberSteps';
import { offerControl } from '../offerControl';
import { useMembershipCode } from '../useMembershipCode';
import { MemberButton, type OfferCardType } from './MemberButton';
import { MemberStatus } from './MemberStatus';

export interface OfferActionProps {
  membershipOfferId: number;
  /** The application that the offer would be added to; none where one begins. */
  selectedMembershipOffers?: SelectedMembershipOffer[];
  /** Which screen of the application this is; the first where one begins. */
  popCount?: number;
  type?: OfferCardType;
}

/**
 * One shared array, because a literal as the default would be a new one at each render and look
 * like a change to whatever compares by identity.
 */
const NONE: SelectedMembershipOffer[] = [];

/** At the foot of an offer's card: how the student stands to it, why it can't be had, or the next step towards it. */
export function MembershipOfferActionButton({
  membershipOfferId,
  selectedMembershipOffers = NONE,
  popCount,
  type = 'DEFAULT',
}: OfferActionProps) {
  const { t } = useTranslation();
  const { code, verify, verifying } = useMembershipCode(membershipOfferId);
  const [isScanning, setScanning] = useState(false);
  const { open, advance, sending } = useApplication(popCount);
  // The club from its own slice is preferred, and the summary inside the offer stands in until
  // that is there. With neither, club is undefined and the steps below get an empty object.
  const club = useAppSelector(({ membership, zelClub }) => {
    const summary = membership.items[membershipOfferId]?.zelClub;
    return zelClub.items[summary?.zelClubId ?? 0] ?? summary;
  });
  const { reloadAndComplete, pay, loading } = useMemberSteps(club ?? {}, membershipOfferId);
  // The verdict is an object, so it is compared field by field: an equal one built anew causes no
  // render.
  const control = useAppSelector(
    (state) => offerControl(state, { membershipOfferId, application: selectedMembershipOffers, code }),
    shallowEqual,
  );
  const ownText = t(type === 'DEFAULT' ? 'general.actions.becomeMember' : 'general.actions.addMembershipToApplication');

  switch (control.shows) {
    case 'status':
      return <MemberStatus status={control.status} />;
    // The button looks faded but still takes the press, because the press is what tells the
    // student the reason.
    case 'refusal':
      return (
        <BlueButton
          activeOpacityDisabled
          text={ownText}
          onPress={() => showAlert(t(control.reason))}
          style={styles.refused}
        />
      );
    case 'loading':
      return <BlueButton loading text={ownText} />;
    // The scanner hands what it reads to verify, and the button shows as loading while the code is
    // checked.
    case 'unlock':
      return (
        <>
          <BlueButton
            text={t('general.actions.unlock')}
            icon={<MaterialCommunityIcons name="qrcode-scan" size={18} color={color.white} />}
            loading={verifying}
            onPress={() => setScanning(true)}
          />
          <QRCodeScannerModal modalVisible={isScanning} closeModal={() => setScanning(false)} onReadSuccess={verify} />
        </>
      );
    case 'button': {
      const become = () => {
        // A new array, so the caller's application stays as it was. With one offer selected
        // before, the application now has two entries, this one last.
        const application = [...selectedMembershipOffers, { membershipOfferId, inputMembershipCode: code }];
        // An offer that demands something first opens the screen for it, with this offer already
        // in the application. Otherwise the application moves on directly.
        if (control.demands) open({ action: control.demands, membershipOfferId }, application);
        else advance(application);
      };
      return (
        <MemberButton
          memberStatus={control.status}
          showRenew={control.isRenewal}
          type={type}
          loading={loading || sending}
          onBecomeMember={become}
          onProvideMembershipFeedback={reloadAndComplete}
          onPayMembership={pay}
        />
      );
    }
    default:
      return null;
  }
}

/**
 * The colours come after the spread, so a caller can't change them. A caller's style comes after
 * the centring and can override it.
 */
const BlueButton = (props: BasicButtonProps) => (
  <BasicButton {...props} buttonColor={color.azureBlue} textColor={color.white} style={[styles.centred, props.style]} />
);

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  refused: { opacity: constant.ACTIVE_OPACITY },
});
