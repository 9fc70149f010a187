/*
 * Lists an event's promoters and hands over the means to add and remove them. They are read from
 * the stored event; when it lacks them the event is asked for, and a load status is shown until
 * the store has them. `useAdmins` supplies the rows and both changes for the same event id.
 */
import { StyleSheet } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { AdminList } from '#/features/organiser/admins/components/AdminList';
import { useAdmins } from '#/features/organiser/admins/useAdmins';
import { ZelEventActions } from '../actions';
import { useEvent } from '../useEvent';

/** Who promotes an event. Each of them names others and removes them. */
export function ZelPromotersScreen({ route }: ScreenProps<'ZelPromoters'>) {
  const zelEventId = Number(route.params.zelEventId);
  // An event that doesn't say whether the student promotes it counts as a no.
  const { zelEventPromoters, loggedInUserIsPromoter = false } = useEvent(zelEventId);
  const { admins, add, remove } = useAdmins({ zelEventId });
  // The event's page knows them; a notification may lead past it.
  const { state, load } = useLoad(zelEventPromoters ? null : String(zelEventId), (cb) =>
    ZelEventActions.onGetZelEventRequest({ zelEventId }, cb),
  );

  // Tests for a missing list, not an empty one: an empty list is an answer and goes on to
  // `AdminList`. The early return stands below the hooks, which React needs called in the same
  // order at each render.
  if (!zelEventPromoters) {
    return (
      <ScreenContainer style={styles.screen}>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer paddingHorizontal={0} style={styles.screen}>
      <AdminList title="zelPromoters" admins={admins} isAdmin={loggedInUserIsPromoter} onAdd={add} onRemove={remove} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: color.white } });
