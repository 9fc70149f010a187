/*
 * Shows two counts side by side, each a link to the list behind it. Both come from the club in the
 * store and are drawn by one local function.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';

/** How many follow the club, and how many events it has ahead. */
export function ClubHeaderCounters({ zelClubId }: { zelClubId: number }) {
  const navigation = useAppNavigation();
  const {
    zelClubName: name,
    numberOfFollowing = 0,
    numberOfUpcomingZelEvents = 0,
  } = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? {};
  // The row goes only if neither count is above zero: 0 and 3 still shows both, the 0 included. A
  // club that is not in the store ends here too.
  if (numberOfFollowing <= 0 && numberOfUpcomingZelEvents <= 0) return null;
  // A plain function, not a component. It is called after the early return, so it must not use
  // hooks.
  const counter = (count: number, label: string, route: 'Followers' | 'MultipleZelEvents') => (
    <Pressable accessibilityRole="link" onPress={() => navigation.push(route, { name, zelClubId })}>
      <CustomText bold fontSize={35} textAlign="center" color={color.white}>
        {count}
      </CustomText>
      <CustomText bold textAlign="center" color={color.white}>
        {label}
      </CustomText>
    </Pressable>
  );
  return (
    <View style={styles.row}>
      {counter(numberOfFollowing, 'zelFollowers', 'Followers')}
      {counter(numberOfUpcomingZelEvents, 'zelEvents', 'MultipleZelEvents')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', alignSelf: 'stretch' },
});
