/*
 * Shows one applicant with picture, name and either a review button or a badge with the status.
 * What reviewing means is up to the caller; the row only reports the tap.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { MemberStatus } from '#/features/memberships/components/MemberStatus';
import type { ZelMemberDTO } from '#/features/memberships/types';
import { useTranslation } from '#/i18n';
import { personOf } from '../personOf';

/**
 * Decides between button and badge: a status that is not listed here, a newly added one included,
 * gets the badge and cannot be reviewed from this row.
 */
const REVIEWABLE = ['PENDING_APPROVAL', 'PENDING_APPROVAL_USER_FEEDBACK', 'PENDING_APPROVAL_REQUEST'];

interface Props {
  member: ZelMemberDTO;
  onReview: () => void;
}

/** Somebody who would like to become a member, and how the club has decided. */
export function MemberRequestRow({ member, onReview }: Props) {
  const { t } = useTranslation();
  const person = personOf(member);
  // Without an id there is no profile to open, so the picture and the name get no press handler.
  const open = person.id ? () => navigateToUser(person) : undefined;
  const status = member.zelMemberStatus;
  // Changes the button's text only; PENDING_APPROVAL and PENDING_APPROVAL_REQUEST share the other
  // wording.
  const isUpdate = status === 'PENDING_APPROVAL_USER_FEEDBACK';
  return (
    <View style={styles.row}>
      <Avatar pictureUrl={person.pictureUrl} size={55} name={person.fullName} onPress={open} />
      <View style={styles.texts}>
        <CustomText bold onPress={open}>
          {person.fullName}
        </CustomText>
        {REVIEWABLE.includes(status) ? (
          <BasicButton
            buttonColor={color.azureBlue}
            textColor={color.white}
            text={t(isUpdate ? 'zelClub.reviewMemberRequestUpdate' : 'zelClub.reviewMemberRequest')}
            onPress={onReview}
          />
        ) : (
          <View style={styles.badge}>
            <MemberStatus status={status} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  badge: { flexDirection: 'row' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 5 },
});
