/*
 * Shows the main menu: the member card, a row for each place to go, and a footer with the app
 * version and the sign-in provider. Opening the menu also requests the student's memberships, so
 * the memberships screen can be told not to fetch them again. The other rows come from a table and
 * open their routes with empty params.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { ZeltoraIcon } from '#/components/icons/ZeltoraIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { APP_VERSION } from '#/core/appVersion';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { MenuRow } from '../components/MenuRow';
import { ProfileSettingsCard } from '../components/ProfileSettingsCard';

/**
 * The order here is the order on screen. as const keeps icon, text and route as exact values, so
 * the compiler can check them against the icon names, translation keys and routes. Memberships has
 * its own row because its icon comes from another set and its route needs a param.
 */
const ROWS = [
  { icon: 'confirmation-number', text: 'zelMenu.myTickets', route: 'UserTickets' },
  { icon: 'shopping-cart', text: 'zelMenu.myPaidOrders', route: 'PaidOrders' },
  { icon: 'refresh', text: 'zelMenu.subscriptions', route: 'UserSubscriptions' },
  { icon: 'credit-card', text: 'zelMenu.wallet', route: 'UserWallet' },
  { icon: 'question-answer', text: 'zelMenu.faq', route: 'ZelFAQ' },
  { icon: 'settings', text: 'zelMenu.settings', route: 'ZelSettings' },
] as const;

export function ZelMenuScreen({ navigation }: ScreenProps<'ZelMenu'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Without a signed-in instance the footer shows an empty provider instead of the word undefined.
  const provider = useAppSelector((state) => state.authentication.instance?.provider) ?? '';

  // Runs when the menu mounts, not each time it comes back into view. The memberships row depends
  // on it: without this request, shouldFetch false would open that screen with nothing having
  // asked for its data.
  useEffect(() => {
    dispatch(UserActions.onGetCurrentMembershipsRequest());
  }, [dispatch]);

  return (
    <ScreenContainer scrollable>
      <ProfileSettingsCard />
      <MenuRow
        icon={<MaterialCommunityIcons name="card-account-details" size={26} color={color.grayDark} />}
        text={t('zelMenu.memberships')}
        // The menu has just asked for them itself.
        onPress={() => navigation.push('UserMemberships', { shouldFetch: false })}
      />
      {ROWS.map(({ icon, text, route }) => (
        <MenuRow
          key={route}
          icon={<MaterialIcons name={icon} size={30} color={color.grayDark} />}
          text={t(text)}
          onPress={() => navigation.push(route, {})}
        />
      ))}
      <View style={styles.footer}>
        <ZeltoraIcon color={color.slate} />
        <CustomText bold>{`Version ${APP_VERSION}`}</CustomText>
        <CustomText bold>{`${t('general.text.loggedInWith')} ${provider}`}</CustomText>
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 4, padding: 15, borderRadius: 12, backgroundColor: color.slateLight },
});
