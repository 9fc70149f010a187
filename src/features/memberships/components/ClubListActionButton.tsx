import { useState } from 'react';
import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { StatusText } from '#/components/status/StatusText';
import { useTranslation } from '#/i18n';
import { clubRowControl } from '../clubStanding';
import { useClubStanding } from '../useClubStanding';
import { ClubMemberButton } from './ClubMemberButton';
import { FollowClubButton } from './FollowClubButton';
import { MemberStatus } from './MemberStatus';

interface Props {
  zelClubId: number;
  size?: ButtonSize;
  /** Whether the student follows it is all that counts here. */
  onlyFollow?: boolean;
}

/** How the student stands to a club of a list, or the next step. */
export function ClubListActionButton({ zelClubId, size, onlyFollow = false }: Props) {
  const { t } = useTranslation();
  const { club, zelMemberStatus } = useClubStanding(zelClubId);
  // Another button under the finger that has just followed would be pressed by mistake.
  const [hasJustFollowed, setJustFollowed] = useState(false);
  const follows = club.loggedInUserFollows ? 'follows' : 'follow';

  switch (onlyFollow ? follows : clubRowControl(club, zelMemberStatus, hasJustFollowed)) {
    case 'owner':
      return <StatusText type="blue" size={size} text="zelOwner" />;
    case 'status':
      return <MemberStatus status={zelMemberStatus} size={size} />;
    case 'member':
      return <ClubMemberButton zelClubId={zelClubId} size={size} />;
    case 'follows':
      return <StatusText type="blue" size={size} text={t('general.info.follows')} />;
    default:
      return <FollowClubButton zelClubId={zelClubId} size={size} onFollow={() => setJustFollowed(true)} />;
  }
}
