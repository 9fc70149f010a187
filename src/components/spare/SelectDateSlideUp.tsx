import type { Ref } from 'react';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_HEIGHT } from '#/core/constants';
import { CustomSlideUp } from '../sheets/CustomSlideUp';
import type { SlideUpHandle } from '../sheets/SlideUpHandle';

interface SelectDateSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
}

/** Keeps the place of a choice of dates and shows its title only. To pick a date, use `DateTimeSlideUp`. */
export function SelectDateSlideUp({ slideUpRef, title = '' }: SelectDateSlideUpProps) {
  return (
    <CustomSlideUp slideUpRef={slideUpRef} title={title} height={0.6 * WINDOW_HEIGHT}>
      <CustomText>{title}</CustomText>
    </CustomSlideUp>
  );
}
