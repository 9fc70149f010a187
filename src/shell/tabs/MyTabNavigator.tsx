/*
 * Draws the bottom bar, with the cart strip, four tabs and a write button, and owns the post form
 * which that button opens. The navigator's state says which tab is in front, and the store gives
 * the cart count, the unseen notifications and the user's picture. Presses go back to the
 * navigator as actions, or out through the emitter as `scrollToTop`. The form stands beside the
 * bar and not inside it, so it stays mounted while the bar is hidden.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StackActions } from '@react-navigation/native';
import { type ReactElement, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NotificationsIcon } from '#/components/icons/NotificationsIcon';
import { ZelClubIcon } from '#/components/icons/ZelClubIcon';
import { ZelNowIcon } from '#/components/icons/ZelNowIcon';
import { ZeltoraIcon } from '#/components/icons/ZeltoraIcon';
import { CountBadge } from '#/components/status/CountBadge';
import { color, constant } from '#/components/theme';
import { CART_BAR_HEIGHT } from '#/core/constants';
import { emitter } from '#/core/emitter';
import { useAppSelector } from '#/core/hooks';
import { selectCartCount } from '#/core/selectors';
import { useKeyboardShown } from '#/core/useKeyboardShown';
import { CreateZelNowModal } from '#/features/feed/components/CreateZelNowModal';
import { type TextKey, useTranslation } from '#/i18n';
import { forgetTap } from '#/platform/window/secondTap';
import { CartBar } from './CartBar';
import { GradientTabIcon } from './GradientTabIcon';
import { TabSlot } from './TabSlot';
import { isTabBarVisible } from './tabBarVisibility';

/**
 * The order must match that of the screens in the tab navigator, because a slot's index is also
 * used to look up `state.routes`. The name serves only as the key and to pick the slot that counts
 * news.
 */
const TABS: { name: string; label: TextKey; icon: (color: string) => ReactElement }[] = [
  { name: 'FeedTab', label: 'shell.tabs.feed', icon: (tint) => <ZeltoraIcon size={25} color={tint} /> },
  { name: 'ZelClubsTab', label: 'shell.tabs.clubs', icon: (tint) => <ZelClubIcon size={32} color={tint} /> },
  {
    name: 'NotificationsTab',
    label: 'shell.tabs.notifications',
    icon: (tint) => <NotificationsIcon size={26} color={tint} />,
  },
  {
    name: 'ProfileTab',
    label: 'shell.tabs.profile',
    icon: (tint) => <MaterialIcons name="person" size={35} color={tint} />,
  },
];

export function MyTabNavigator({ state, navigation }: BottomTabBarProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [writing, setWriting] = useState(false);
  const keyboardShown = useKeyboardShown();
  const cartCount = useAppSelector(selectCartCount);
  const pictureUrl = useAppSelector((root) => root.user.current.pictureUrl);
  const unseen = useAppSelector((root) => root.status.studentZelNotificationIdsNotSeen.length);

  // A press has three outcomes. A tab behind comes to the front. The front tab with pages on top,
  // say at stack index 2, goes back to its first page. The front tab at index 0, or with no stack
  // state yet, asks its page to scroll up.
  const pressTab = (index: number) => {
    const route = state.routes[index];
    // Once more leads to the tab's first page, unless the bar gives way to what the tab has open.
    if (isTabBarVisible(route)) forgetTap();
    if (index !== state.index) {
      navigation.navigate(route.name);
    } else if (route.state?.index) {
      // `navigation` belongs to the tab navigator, so the target names the stack inside the tab as
      // the one to pop.
      navigation.dispatch({ ...StackActions.popToTop(), target: route.state.key });
    } else {
      emitter.emit('scrollToTop');
    }
  };

  // Runs once the form reports a published post, and leads to the feed from whichever tab was in
  // front.
  const showNewPost = () => {
    navigation.navigate('FeedTab', { screen: 'Feed' });
    // The feed listens once it is in front.
    setTimeout(() => emitter.emit('scrollToTop'), 100);
  };

  // Opens the cart within the tab in front, so each tab's stack needs a `ShoppingCart` screen.
  // That route is on the list that hides the bar, so the bar goes once the cart is open.
  const openCart = () =>
    navigation.navigate(state.routes[state.index]?.name ?? 'FeedTab', {
      screen: 'ShoppingCart',
      params: { popCount: 1 },
    });

  const slots = TABS.map(({ name, label, icon }, index) => {
    // With 3 unseen notifications the label ends in "(3)", so the count is also there for those
    // who hear the label instead of seeing the badge.
    const news = name === 'NotificationsTab' ? unseen : 0;
    return (
      <TabSlot
        key={name}
        label={news ? `${t(label)} (${news})` : t(label)}
        selected={index === state.index}
        onPress={() => pressTab(index)}
      >
        <GradientTabIcon focused={index === state.index}>{icon}</GradientTabIcon>
        <CountBadge count={news} style={styles.badge} />
      </TabSlot>
    );
  });

  // Android moves the bar up with the keyboard.
  const isInTheWay = Platform.OS === 'android' && keyboardShown;
  const isVisible = !isInTheWay && isTabBarVisible(state.routes[state.index]);
  // With a bottom inset of 34 the bar is 34 plus BOTTOM_BAR_HEIGHT high, and CART_BAR_HEIGHT more
  // when the cart holds something. The row keeps its fixed height, so the inset stays blank
  // beneath it.
  return (
    <>
      {isVisible && (
        <View style={[styles.bar, { height: bottom + constant.BOTTOM_BAR_HEIGHT + (cartCount ? CART_BAR_HEIGHT : 0) }]}>
          {cartCount > 0 && <CartBar count={cartCount} onPress={openCart} />}
          <View style={styles.panel}>
            <View accessibilityRole="tablist" style={styles.row}>
              {slots.slice(0, 2)}
              <View style={styles.gap} />
              {slots.slice(2)}
            </View>
            {/* Over the gap, not in it: a list of tabs holds nothing else. */}
            <View style={styles.write}>
              <TabSlot isAction label={t('shell.tabs.write')} onPress={() => setWriting(true)}>
                <ZelNowIcon size={35} color={color.grayLight} />
              </TabSlot>
            </View>
          </View>
        </View>
      )}
      <CreateZelNowModal
        modalVisible={writing}
        closeModal={() => setWriting(false)}
        pictureUrl={pictureUrl}
        onPublished={showNewPost}
      />
    </>
  );
}

/**
 * The gap counts as a fifth equal column beside the four slots. Each column is 20% wide, so the
 * third starts at 40%, which is where `write` lies. Adding a tab means changing these figures and
 * the slices above.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  panel: { flex: 1, backgroundColor: color.white, borderTopWidth: 1.5, borderTopColor: color.slateLight },
  row: { flexDirection: 'row', height: constant.BOTTOM_BAR_HEIGHT },
  gap: { flex: 1 },
  write: { position: 'absolute', left: '40%', width: '20%', height: constant.BOTTOM_BAR_HEIGHT },
  badge: { position: 'absolute', top: 5, right: 25 },
});
