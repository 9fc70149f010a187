import { StyleSheet, View } from 'react-native';
import { WINDOW_WIDTH } from '#/core/constants';
import { useEvent } from '../useEvent';
import { EventDay } from './EventDay';
import { EventListActionButton } from './EventListActionButton';
import { EventPoster } from './EventPoster';

interface Props {
  zelEventId: number;
  showDate?: boolean;
  /** In a strip. */
  horizontal?: boolean;
}

/** An event as the feed shows it. */
export function ZelEventMini({ zelEventId, showDate = false, horizontal = false }: Props) {
  const { eventDate } = useEvent(zelEventId);
  return (
    <View style={styles.tile}>
      {showDate && <EventDay small date={eventDate} />}
      <EventPoster zelEventId={zelEventId} width={TILE_WIDTH} height={0.65 * TILE_WIDTH} />
      <View style={styles.control}>
        <EventListActionButton zelEventId={zelEventId} size="medium" horizontal={horizontal} />
      </View>
    </View>
  );
}

const TILE_WIDTH = 0.5 * WINDOW_WIDTH;

const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH, gap: 5 },
  control: { alignItems: 'center' },
});
