/*
 * Lists the signed-in student's unused codes as cards in a strip, each with its own button for
 * sending.
 */
import { CardWithTab } from '#/components/cards/CardWithTab';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { CardStrip } from '../components/CardStrip';
import { InviteCodeCard } from './InviteCodeCard';

/** The student's invitations that nobody has used yet. */
export function InviteCodes() {
  const { t } = useTranslation();
  const codes = useAppSelector((state) => state.user.current.inviteCodes);
  // The place is counted before used codes are skipped, so a code keeps its number: with the first
  // one used, the second still reads "Invite #2".
  return (
    <CardWithTab type="zelInvites">
      <CardHeader showCurrentUserName text={t('inviteCodes.subtitle')} />
      <CardStrip>
        {codes?.map(
          (code, id) => !code.used && <InviteCodeCard key={code.inviteCode} showButton item={{ id, code }} />,
        )}
      </CardStrip>
    </CardWithTab>
  );
}
