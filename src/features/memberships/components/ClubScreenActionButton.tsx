import { StyleSheet, View } from 'react-native';
import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { CheckStatus } from '#/components/status/CheckStatus';
import { useTranslation } from '#/i18n';
import { clubPageButtons, getClubStatusText } from '../clubStanding';
import { useClubStanding } from '../useClubStanding';
import { ClubMemberButton } from './ClubMemberButton';
import { FollowClubButton } from './FollowClubButton';

interface Props {
  zelClubId: number;
  size?: ButtonSize;
}

/** How the student stands to the club whose page is open, and what to do next. */
export function ClubScreenActionButton({ zelClubId, size }: Props) {
  const { t } = useTranslation();
  const { club, zelMemberStatus } = useClubStanding(zelClubId);
  const shown = clubPageButtons(club, zelMemberStatus);
  const message = shown.status && t.dynamic(`general.actions.${getClubStatusText(club, zelMemberStatus)}`);
  return (
    <View style={styles.column}>
      {message && <CheckStatus message={message} statusIconSize={22} />}
      <View style={styles.row}>
        {shown.follow && <FollowClubButton zelClubId={zelClubId} />}
        {shown.member && <ClubMemberButton zelClubId={zelClubId} size={size} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 5 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
});
