import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { asMinutes, useTimeLeft } from '../useTimeLeft';

/** What is left of a reservation, in minutes and seconds. */
export function CountDownText({ endDate }: { endDate?: string }) {
  return (
    <CustomText bold color={color.white} numberOfLines={1}>
      {asMinutes(useTimeLeft(endDate))}
    </CustomText>
  );
}
