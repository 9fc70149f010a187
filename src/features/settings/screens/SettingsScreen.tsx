/*
 * Stacks the cards for membership, profile, questions and account in one scrolling screen. The
 * cards get their own data, so the screen itself handles just the padding at the bottom.
 */
import { View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { AccountSettingsCard } from '../components/AccountSettingsCard';
import { ActivateMembershipCard } from '../components/ActivateMembershipCard';
import { ProfileSettingsCard } from '../components/ProfileSettingsCard';
import { QuestionsAnswersCard } from '../components/QuestionsAnswersCard';

/** Everything about the account on one screen, for notifications that lead here. */
export function SettingsScreen({ navigation }: ScreenProps<'Settings'>) {
  // The padding comes in two parts: a flag for the container, and a height for the empty view that
  // ends the scrolled content.
  const { useScreenPadding, addedPadding } = useBottomPadding(navigation);
  return (
    <ScreenContainer scrollable bottomPadding={useScreenPadding}>
      <ActivateMembershipCard centred />
      <ProfileSettingsCard />
      <QuestionsAnswersCard />
      <AccountSettingsCard />
      <View style={{ height: addedPadding }} />
    </ScreenContainer>
  );
}
