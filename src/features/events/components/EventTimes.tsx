import { CustomText } from '#/components/text/CustomText';
import { formatDateTime, getTimeFromDateTime } from '#/core/dateTimeUtils';
import { useTranslation } from '#/i18n';
import { useEvent } from '../useEvent';
import { EventFact } from './EventFact';

/** When the event is: one day with its hours, or a beginning and an end. */
export function EventTimes({ zelEventId }: { zelEventId: number }) {
  const { t, language } = useTranslation();
  const { eventDate, eventEndDate } = useEvent(zelEventId);
  if (!eventDate) return null;
  const dayOf = (date?: string) => formatDateTime(date, 'EEE dd MMM yyyy', language);
  const timeOf = (date = '') => getTimeFromDateTime(date);
  const lines =
    dayOf(eventDate) === dayOf(eventEndDate)
      ? [dayOf(eventDate), `${timeOf(eventDate)} - ${timeOf(eventEndDate)}`]
      : [
          `${t('zelEvent.starts')}: ${dayOf(eventDate)} ${timeOf(eventDate)}`,
          ...(eventEndDate ? [`${t('zelEvent.ends')}: ${dayOf(eventEndDate)} ${timeOf(eventEndDate)}`] : []),
        ];
  return (
    <EventFact icon="date-range">
      {lines.map((line) => (
        <CustomText key={line} numberOfLines={1}>
          {line}
        </CustomText>
      ))}
    </EventFact>
  );
}
