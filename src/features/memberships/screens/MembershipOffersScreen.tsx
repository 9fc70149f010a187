/*
 * Loads the student's memberships and then the club's offers, and lists the offers that fit the
 * way the screen was opened. A demand from the route picks offers by id, users of the club can
 * switch between open and closed sales, and everybody else sees the open ones. The list holds only
 * ids for its rows, and each MembershipOffer is handed just that. Until the first round of loading
 * has ended, a load status stands in for the list.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { InformationCard } from '#/components/cards/InformationCard';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { Separator } from '#/components/lists/Separator';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { ZelClubActions } from '#/features/clubs/actions';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { MembershipOffer } from '../components/MembershipOfferCard';
import { salesStateOf } from '../offerControl';

/** A club's memberships, where an application begins; or only those that something else demands. */
export function MembershipOffersScreen({ route }: ScreenProps<'MembershipOffers'>) {
  const { t } = useTranslation();
  const { name, requiredIds = [], requiredIdsType } = route.params;
  // The route may carry the id as text, while the request and the store lookup below share this
  // one number.
  const zelClubId = Number(route.params.zelClubId);
  const dispatch = useAppDispatch();
  const [showsOpen, setShowsOpen] = useState(true);
  // Turns true when the first round ends, well or badly, and never goes back, so a later refresh
  // leaves the list on screen.
  const [isSettled, setSettled] = useState(false);
  // The two requests run one after the other, and only the second reports to useLoad. The callback
  // of the first takes no argument, so the offers are asked for even if it is called with an
  // error.
  const { state, load } = useLoad(String(zelClubId), (cb) => {
    const settle: typeof cb = (error) => {
      setSettled(true);
      cb(error);
    };
    // How the student stands to the offers counts as much as the offers.
    return UserActions.onGetCurrentMembershipsRequest({}, () =>
      dispatch(ZelClubActions.onGetClubMembershipOffersRequest({ zelClubId }, settle)),
    );
  });
  // A club that is not stored yet gives an empty list instead of failing.
  const { membershipOffers = [], loggedInUserIsZelClubUser } =
    useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? {};
  // The length is checked as well because `every` is true of an empty list, which would make a
  // club without stored offers count as known.
  const isKnown = useAppSelector(
    ({ membership }) => membershipOffers.length > 0 && membershipOffers.every(({ id }) => membership.items[id]),
  );

  // The two lists complement each other: of five offers with three open, the buttons count 3 and
  // 2.
  const open = membershipOffers.filter((offer) => salesStateOf(offer) === 'open');
  const notOpen = membershipOffers.filter((offer) => salesStateOf(offer) !== 'open');
  const isDemand = requiredIds.length > 0;
  const hasFilter = Boolean(loggedInUserIsZelClubUser) && !isDemand;
  // A demanded offer is listed even when its sales are closed. The choice between open and closed
  // counts only where the filter is shown.
  const offers = isDemand
    ? membershipOffers.filter(({ id }) => requiredIds.includes(id))
    : showsOpen || !hasFilter
      ? open
      : notOpen;

  // After the first round, stored offers are enough: a failed refresh keeps the list, whereas a
  // failure with nothing known leaves the status with its retry.
  if (!isSettled || (state !== 'done' && !isKnown)) {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  // The header depends on the way in: a ticket's demand is explained, other demands get no header,
  // and with the filter the buttons already carry the counts.
  return (
    <ScreenContainer paddingHorizontal={0}>
      {hasFilter ? (
        <View style={styles.filter}>
          <Filter
            text={t('membershipOffers.open', { count: open.length })}
            isChosen={showsOpen}
            onChoose={() => setShowsOpen(true)}
          />
          <Filter
            text={t('membershipOffers.notOpen', { count: notOpen.length })}
            isChosen={!showsOpen}
            onChoose={() => setShowsOpen(false)}
          />
        </View>
      ) : (
        <Separator />
      )}
      <FlatList
        data={offers}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <MembershipOffer membershipOfferId={item.id} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        refreshControl={<RefreshControl refreshing={state === 'loading'} onRefresh={load} />}
        ListHeaderComponent={
          isDemand ? (
            requiredIdsType === 'TICKET' ? (
              <InformationCard text={t('membershipOffers.requiredTitle', { zelClubName: name })} />
            ) : null
          ) : hasFilter ? null : (
            <CustomText accessibilityRole="header" bold size="huge">
              {t('membershipOffers.screenTitle', { numberOfOffers: offers.length })}
            </CustomText>
          )
        }
      />
    </ScreenContainer>
  );
}

interface FilterProps {
  text: string;
  isChosen: boolean;
  onChoose: () => void;
}

/**
 * Holds no state of its own; showsOpen decides which of the two is blue.
 */
const Filter = ({ text, isChosen, onChoose }: FilterProps) => (
  <CustomButton type={isChosen ? 'blue' : 'default'} text={text} onPress={onChoose} style={styles.choice} />
);

const styles = StyleSheet.create({
  filter: { flexDirection: 'row', gap: 7, paddingHorizontal: 10, paddingVertical: 8, backgroundColor: color.white },
  choice: { flex: 1 },
  list: { gap: 15, padding: 10, paddingBottom: 15 },
});
