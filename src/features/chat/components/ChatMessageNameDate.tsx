/*
 * Draws the date and the name above a message, each only if it is not hidden. The date is worked
 * out by `dayAndTime` within `useClock`, so that "today" can turn into "yesterday" while the chat
 * is open.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { formatDateTime, getDayFromDateTime, getTimeFromDateTime, nowAsServerText } from '#/core/dateTimeUtils';
import { useClock } from '#/core/useClock';
import { type Translation, useTranslation } from '#/i18n';
import { NAME_INDENT } from './bubbleLook';

interface Props {
  hideName: boolean;
  hideDate: boolean;
  name?: string;
  created?: string;
}

const DAY = 24 * 60 * 60_000;

/**
 * Days are compared as text, with today taken from the same server format as `created`.
 */
function dayAndTime(created = '', { t, language }: Translation) {
  const day = getDayFromDateTime(created);
  const time = getTimeFromDateTime(created);
  const today = nowAsServerText().slice(0, 10);
  if (day === today) return t('chat.today', { time });
  // A date without a time is parsed as UTC and `toISOString` writes UTC, so taking off 24 hours
  // gives the day before even when the clocks change. The first of a month becomes the last day of
  // the month before.
  if (day === new Date(Date.parse(today) - DAY).toISOString().slice(0, 10)) return t('chat.yesterday', { time });
  return formatDateTime(created, 'd LLL HH:mm', language);
}

/** Over a bubble: when, where a pause went before it; who, where somebody else's turn begins. */
export function ChatMessageNameDate({ hideName, hideDate, name, created }: Props) {
  const translation = useTranslation();
  // A chat may stay open overnight.
  const date = useClock(() => (hideDate ? '' : dayAndTime(created, translation)));
  // Stands below the hooks, which have to run at each render.
  if (hideName && hideDate) return null;
  return (
    <View>
      {!hideDate && (
        <CustomText color={color.slate} textAlign="center" style={styles.date}>
          {date}
        </CustomText>
      )}
      {!hideName && (
        <CustomText size="small" color={color.slate} numberOfLines={2} style={styles.name}>
          {name}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ date: { marginVertical: 12 }, name: { marginLeft: NAME_INDENT, marginBottom: 2 } });
