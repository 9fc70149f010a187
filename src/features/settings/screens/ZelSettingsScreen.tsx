import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { AccountSettingsCard } from '../components/AccountSettingsCard';

export function ZelSettingsScreen() {
  return (
    <ScreenContainer scrollable>
      <AccountSettingsCard />
    </ScreenContainer>
  );
}
