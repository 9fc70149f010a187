import type { ReactElement } from 'react';
import { FlatList, type RefreshControlProps, StyleSheet, View } from 'react-native';
import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useEvent } from '../useEvent';
import { EventDay } from './EventDay';
import { EventListActionButton } from './EventListActionButton';
import { EventPoster } from './EventPoster';

interface ItemLook {
  /** With what one can do about it. */
  showStatus?: boolean;
  showGuestListButton?: boolean;
  itemActionButtonSize?: ButtonSize;
}

export function EventHorizontalItem({
  zelEventId,
  showStatus = true,
  showGuestListButton,
  itemActionButtonSize = 'medium',
}: ItemLook & { zelEventId: number }) {
  const { eventDate } = useEvent(zelEventId);
  return (
    <View style={styles.tile}>
      <EventDay small date={eventDate} />
      <EventPoster zelEventId={zelEventId} width={TILE_WIDTH} height={0.75 * TILE_WIDTH} />
      {showStatus && (
        <View style={styles.control}>
          <EventListActionButton
            horizontal
            zelEventId={zelEventId}
            size={itemActionButtonSize}
            showGuestListButton={showGuestListButton}
          />
        </View>
      )}
    </View>
  );
}

interface Props extends ItemLook {
  list?: number[];
  header?: ReactElement;
  footer?: ReactElement;
  refreshControl?: ReactElement<RefreshControlProps>;
}

/** A strip of events. */
export function EventHorizontalList({ list = [], header, footer, refreshControl, ...look }: Props) {
  const events = useAppSelector(({ zelEvent }) => zelEvent.items);
  return (
    <FlatList
      horizontal
      // Events that are not known yet leave no gap.
      data={list.filter((id) => events[id]?.name?.trim())}
      keyExtractor={String}
      renderItem={({ item }) => <EventHorizontalItem {...look} zelEventId={item} />}
      showsHorizontalScrollIndicator={false}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshControl={refreshControl}
      contentContainerStyle={styles.strip}
    />
  );
}

const TILE_WIDTH = 0.45 * WINDOW_WIDTH;

const styles = StyleSheet.create({
  strip: { gap: 20, paddingHorizontal: 10 },
  tile: { width: TILE_WIDTH, gap: 5 },
  control: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', paddingTop: 2 },
});
