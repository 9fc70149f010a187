import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { getDateDiffFromNow } from '#/core/dateTimeUtils';
import { useClock } from '#/core/useClock';
import { useTranslation } from '#/i18n';
import { countdownUnits } from '../eventRules';

const TITLES = {
  TICKET_SALE_START: 'zelEvent.ticketReleaseIn',
  VOTE_START: 'zelElection.voteStartsIn',
  VOTE_END: 'zelElection.voteEndsIn',
} as const;

interface Props {
  endDate?: string;
  type: keyof typeof TITLES;
}

/** How long is left, in large white figures. */
export function EventCountdown({ endDate, type }: Props) {
  const { t } = useTranslation();
  const left = useClock(() => Math.floor(getDateDiffFromNow(endDate) / 1000));
  if (!endDate || left < 0) return null;
  return (
    <View accessibilityRole="timer" style={styles.column}>
      <CustomText bold color={color.white}>
        {t(TITLES[type])}
      </CustomText>
      <View style={styles.row}>
        {countdownUnits(left).map(({ unit, count }, index) => (
          <Fragment key={unit}>
            {index > 0 && (
              <CustomText bold fontSize={40} color={color.white}>
                :
              </CustomText>
            )}
            <View style={styles.unit}>
              <CustomText bold fontSize={40} color={color.white}>
                {count}
              </CustomText>
              <CustomText bold size="medium" color={color.white}>
                {t(`general.date.${unit}`)}
              </CustomText>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 5 },
  row: { flexDirection: 'row', justifyContent: 'center' },
  // Figures that change leave the others where they are.
  unit: { width: 90, alignItems: 'center' },
});
