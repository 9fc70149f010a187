import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';

export interface TabRoute {
  key: string;
  title: string;
}

interface Props {
  navigationState: { index: number; routes: TabRoute[] };
  onIndexChange: (index: number) => void;
  renderScene: (scene: { route: TabRoute }) => ReactNode;
  tabWidth?: number;
  /** Shows the icon that bears the tab's title. */
  showBarIcon?: boolean;
}

/** The keyboard skips what lies in a tab behind. The toolkit's types don't know it. */
const skipped = (isBehind: boolean): object => ({ inert: isBehind });

export function TopTabView({ navigationState, onIndexChange, renderScene, tabWidth, showBarIcon = false }: Props) {
  return (
    <TabView
      lazy
      navigationState={navigationState}
      onIndexChange={onIndexChange}
      renderScene={({ route }) => (
        <View {...skipped(route.key !== navigationState.routes[navigationState.index]?.key)} style={styles.scene}>
          {renderScene({ route })}
        </View>
      )}
      keyboardDismissMode="auto"
      initialLayout={{ width: WINDOW_WIDTH, height: 0 }}
      renderTabBar={(props) => (
        <TabBar
          {...props}
          scrollEnabled
          bounces
          style={styles.bar}
          indicatorStyle={styles.indicator}
          activeColor={color.azureBlue}
          inactiveColor={color.monochromeShade}
          pressColor="rgba(110,110,110,0.5)"
          tabStyle={[styles.tab, { width: tabWidth ?? 'auto' }]}
        />
      )}
      commonOptions={{
        label: ({ route, color: ink }) => (
          <View style={styles.label}>
            {showBarIcon && <CustomIcon name={route.title ?? ''} size={22} color={ink} />}
            <CustomText numberOfLines={1} textAlign="center" color={ink}>
              {route.title}
            </CustomText>
          </View>
        ),
      }}
    />
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1 },
  bar: {
    backgroundColor: color.white,
    elevation: 0,
    boxShadow: 'none',
    borderBottomWidth: 1.5,
    borderBottomColor: color.slateLight,
  },
  indicator: { backgroundColor: color.azureBlue, height: 2.5 },
  tab: { paddingBottom: 5, paddingHorizontal: 10 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
