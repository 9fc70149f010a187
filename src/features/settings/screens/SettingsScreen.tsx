import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { AccountSettingsCard } from '../components/AccountSettingsCard';
import { ProfileSettingsCard } from '../components/ProfileSettingsCard';
import { QuestionsAnswersCard } from '../components/QuestionsAnswersCard';

/** Everything about the account on one screen, for notifications that lead here. */
export function SettingsScreen() {
  return (
    <ScreenContainer scrollable>
      <ProfileSettingsCard />
      <QuestionsAnswersCard />
      <AccountSettingsCard />
    </ScreenContainer>
  );
}
