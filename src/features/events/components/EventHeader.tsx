import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { wordSize } from '#/components/text/wordSize';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useClock } from '#/core/useClock';
import { useTranslation } from '#/i18n';
import { eventCountdown, eventPageControls, isPublished } from '../eventRules';
import { useEvent } from '../useEvent';
import { EventActionButtons } from './EventActionButtons';
import { EventCountdown } from './EventCountdown';
import { EventOrganizers } from './EventOrganizers';

interface Props {
  zelEventId: number;
  /** Everything that the page asks for has answered. */
  isLoaded: boolean;
  /** None were found, which is another thing than not knowing. */
  hasNoTickets: boolean;
}

/** The event's picture, and over it how long is left, what the event is called, who arranges it and what to do next. */
export function EventHeader({ zelEventId, isLoaded, hasNoTickets }: Props) {
  const { t } = useTranslation();
  const event = useEvent(zelEventId);
  const { loggedInUserIsPromoter, zelEventType, numberOfVoters, productOfferTicketIds } = event;
  const isElection = zelEventType === 'ELECTION';
  const countdown = useClock(() => eventCountdown(event));
  // Without the tickets themselves the event tells whether it has any: guests may be at the door already.
  const hasTicketOffers = productOfferTicketIds ? productOfferTicketIds.length > 0 : Boolean(event.hasTickets);
  const facts = { isLoaded, hasTicketOffers, countdown };
  const endDate = {
    TICKET_SALE_START: event.newestTicketDate,
    VOTE_START: event.electionDate,
    VOTE_END: event.electionEndDate,
    NONE: undefined,
  }[countdown];
  const warning =
    loggedInUserIsPromoter &&
    isLoaded &&
    (!isPublished(event)
      ? t('zelEvent.notPublishedWarning')
      : !isElection && hasNoTickets && t('zelEvent.noTicketsCreatedWarning'));

  return (
    <View style={styles.block}>
      <CustomImage
        emptyIconSize={0}
        pictureUrl={event.eventImage?.default}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.shade}>
        {warning && (
          <View style={styles.warning}>
            <CustomText bold fontSize={15} textAlign="center" color={color.white}>
              {warning}
            </CustomText>
          </View>
        )}
        <View style={styles.items}>
          {countdown !== 'NONE' && <EventCountdown type={countdown} endDate={endDate} />}
          {isElection && typeof numberOfVoters === 'number' && (
            <CustomText bold size="huge" textAlign="center" color={color.white}>
              {t('zelElection.numberOfVoters', { count: numberOfVoters })}
            </CustomText>
          )}
          <View style={styles.identity}>
            {event.membersExclusive && (
              <View style={styles.badge}>
                <MaterialCommunityIcons name="eye-off" size={18} color={color.white} />
                <CustomText bold color={color.white}>
                  {t('zelEvent.secretEvent')}
                </CustomText>
              </View>
            )}
            <CustomText
              accessibilityRole="header"
              bold
              fontSize={wordSize(event.name, { largest: 35, width: WINDOW_WIDTH - 20 })}
              numberOfLines={4}
              textAlign="center"
              color={color.white}
            >
              {event.name}
            </CustomText>
            <EventOrganizers event={event} on="page" />
          </View>
          <EventActionButtons zelEventId={zelEventId} controls={eventPageControls(event, facts)} />
        </View>
      </View>
    </View>
  );
}

/** How far the next card reaches over the picture. */
const OVERLAP = 40;

const styles = StyleSheet.create({
  // Long names and several buttons need more than the square.
  block: { minHeight: WINDOW_WIDTH, marginHorizontal: -constant.SCREEN_PADDING, marginBottom: -OVERLAP },
  shade: { flexGrow: 1, backgroundColor: 'rgba(1,1,1,0.5)' },
  warning: { height: 50, justifyContent: 'center', backgroundColor: color.yellow },
  items: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 15,
    paddingTop: 25,
    paddingBottom: 25 + OVERLAP,
    paddingHorizontal: 10,
  },
  identity: { alignItems: 'center', gap: 10, maxWidth: '100%' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    padding: 5,
    borderRadius: 6,
    backgroundColor: 'rgba(20,20,20,0.7)',
  },
});
