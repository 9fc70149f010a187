import type { ReactNode, Ref } from 'react';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { WINDOW_HEIGHT } from '#/core/constants';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  title: string;
  children: ReactNode;
}

/** The sheet around a search; only its close control closes it, so that no stray touch ends one. */
export const ChoiceSlideUp = (props: Props) => (
  <CustomSlideUp {...props} height={WINDOW_HEIGHT - 150} closeOnTouchBackdrop={false} />
);
