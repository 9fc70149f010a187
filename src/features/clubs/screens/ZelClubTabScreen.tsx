import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { TopTabView } from '#/components/containers/TopTabView';
import { constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { ZelEventsView } from '#/features/events/components/ZelEventsView';
import { ZelClubsView } from '../components/ZelClubsView';

const ROUTES = [
  { key: 'clubs', title: 'zelClubs' },
  { key: 'events', title: 'zelEvents' },
];

/** The first screen of the clubs tab: what concerns the student of clubs and of events. */
export function ZelClubTabScreen() {
  const [index, setIndex] = useState(0);
  return (
    <ScreenContainer paddingHorizontal={0}>
      <TopTabView
        showBarIcon
        tabWidth={WINDOW_WIDTH / ROUTES.length}
        navigationState={{ index, routes: ROUTES }}
        onIndexChange={setIndex}
        renderScene={({ route }) => (
          <View style={styles.scene}>{route.key === 'clubs' ? <ZelClubsView /> : <ZelEventsView />}</View>
        )}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1, paddingHorizontal: constant.SCREEN_PADDING } });
