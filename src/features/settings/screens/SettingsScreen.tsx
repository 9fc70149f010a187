import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { AccountSettingsCard } from '../components/AccountSettingsCard';
import { ActivateMembershipCard } from '../components/ActivateMembershipCard';
import { ProfileSettingsCard } from '../components/ProfileSettingsCard';
import { QuestionsAnswersCard } from '../components/QuestionsAnswersCard';

/** Everything about the account on one screen, for notifications that lead here. */
export function SettingsScreen() {
  return (
    <ScreenContainer scrollable>
      <ActivateMembershipCard centred />
      <ProfileSettingsCard />
      <QuestionsAnswersCard />
      <AccountSettingsCard />
    </ScreenContainer>
  );
}
