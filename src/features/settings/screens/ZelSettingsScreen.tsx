/*
 * Stacks the membership activation card above the account settings card in one scrolling
 * container, handing neither card any props.
 */
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { AccountSettingsCard } from '../components/AccountSettingsCard';
import { ActivateMembershipCard } from '../components/ActivateMembershipCard';

export function ZelSettingsScreen() {
  return (
    <ScreenContainer scrollable>
      <ActivateMembershipCard />
      <AccountSettingsCard />
    </ScreenContainer>
  );
}
