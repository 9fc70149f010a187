/*
 * Turns tables of screen looks into ready stack navigator components. One factory does the work:
 * it takes the name of the first screen and a table keyed by screen name, finds each component in
 * `screens` under the same key, and lets `optionsOf` work out the options from the route and
 * navigation in hand. Apart from the checkout, the tables spread in SharedStackScreens, so those
 * screens can be opened inside whichever of these stacks is in front.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { AppNavigation, RouteParams } from '#/core/navigation/routes';
import { returningRouter } from '#/core/navigation/stackRouter';
import { getState } from '#/core/store';
import { useTranslation } from '#/i18n';
import { ChatPictureButton } from './headers/ChatPictureButton';
import { StackHeader } from './headers/StackHeader';
import {
  detail,
  fades,
  hidden,
  key,
  main,
  noSwipe,
  optionsOf,
  param,
  type ScreenLook,
  slidesUp,
  transparentCard,
} from './screenLook';
import { type ScreenName, screens } from './screensIndex';
import { SharedStackScreens } from './sharedStackScreens';

const Stack = createStackNavigator<RouteParams>();

/**
 * The types do not tie `initialRouteName` to a key of `looks`, so each caller has to make sure
 * that its table holds the first screen.
 */
function stack(initialRouteName: ScreenName, looks: Partial<Record<ScreenName, ScreenLook>>) {
  const entries = Object.entries(looks) as [ScreenName, ScreenLook][];

  // `stack` has to be called while the module loads, as below. Called during a render, it would
  // give a new component type each time, and React would remount the whole stack and drop its
  // pages.
  return function StackNavigator() {
    const { t } = useTranslation();
    return (
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={{
          headerMode: 'screen',
          header: (props) => <StackHeader {...props} />,
          cardStyle: { backgroundColor: 'white', flex: 1 },
        }}
        UNSTABLE_router={returningRouter}
      >
        {entries.map(([name, look]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screens[name]}
            options={({ route, navigation }) =>
              optionsOf(look, { t, params: route.params ?? {}, navigation: navigation as AppNavigation })
            }
          />
        ))}
      </Stack.Navigator>
    );
  };
}

/**
 * The spread comes last, so if the shared table also held a `Feed`, its look would replace the one
 * given here.
 */
export const FeedStackNavigator = stack('Feed', { Feed: main('zeltora'), ...SharedStackScreens });

export const ZelClubStackNavigator = stack('ZelClubTab', { ZelClubTab: main('zelClubs'), ...SharedStackScreens });

/**
 * No look is given for the first screen here, so the shared table has to supply it.
 */
export const NotificationsStackNavigator = stack('Notifications', SharedStackScreens);

export const ProfileStackNavigator = stack('RootProfile', { RootProfile: main('zelProfile'), ...SharedStackScreens });

export const ChatStackNavigator = stack('ChatGroups', {
  ChatGroups: main('zelChat', { withBack: true }),
  Chat: detail({
    title: 'zelChat',
    subtitle: param('name'),
    headerRight: ({ navigation, params }) => (
      <ChatPictureButton
        chatGroupId={Number(params.chatGroupId)}
        onPress={() => navigation.push('ChatInfo', { chatGroupId: params.chatGroupId })}
      />
    ),
  }),
  ChatInfo: detail({ title: 'zelChat', subtitle: 'Information' }),
  ChatParticipantsScreen: detail({ title: 'zelChat', subtitle: key('chat.participantScreen.title') }),
  ChatHandleParticipantsScreen: detail({ title: 'zelChat', subtitle: key('chat.infoModal.handleParticipants') }),
  ...SharedStackScreens,
});

/**
 * The title is a function because this table is built at import, while the user's name has to be
 * read later from the store.
 */
export const SettingsStackNavigator = stack('Settings', {
  Settings: detail({ title: () => getState().user.current.fullName, subtitle: key('shell.titles.account') }),
  ...SharedStackScreens,
});

/** The search and the checkout as stacks of their own, for a tab or a modal. Today other stacks hold their screens. */
export const SearchStackNavigator = stack('Search', { Search: main('zelSearch'), ...SharedStackScreens });

export const CheckoutStackNavigator = stack('ReserveOrder', {
  ReserveOrder: hidden(slidesUp, noSwipe),
  EnterDynamicInfo: hidden(noSwipe),
  RelatedProducts: hidden(noSwipe),
  PayOrder: hidden(slidesUp, noSwipe),
  OrderSuccess: hidden(noSwipe),
  ShowOrderItem: hidden(fades, transparentCard, noSwipe),
});
