import { type Ref, useState } from 'react';
import { SelectGenericSlideUp } from '#/components/sheets/SelectGenericSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId } from '#/components/sheets/selection';
import { useTranslation } from '#/i18n';
import { graduationSemesterOptions, isPastSemester } from '../graduationSemesterOptions';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  title: string;
  /** The id of one term, or nothing. */
  selected: SelectionId[];
  onSelect: (selected: SelectionId[]) => void;
}

/** The terms in which one can graduate; the line under the title leads from those ahead to those gone by, and back. */
export function SemesterSlideUp({ selected, ...sheet }: Props) {
  const { t } = useTranslation();
  const [showsPrevious, setShowsPrevious] = useState(() => selected.some((id) => isPastSemester(String(id))));
  const { upcomingGradYears, previousGradYears } = graduationSemesterOptions(t);
  return (
    <SelectGenericSlideUp
      {...sheet}
      subTitle={t(
        showsPrevious
          ? 'onboarding.verify.examSlideUp.showUpcomingYears'
          : 'onboarding.verify.examSlideUp.showPreviousYears',
      )}
      onPressSubTitle={() => setShowsPrevious(!showsPrevious)}
      data={showsPrevious ? previousGradYears : upcomingGradYears}
      selected={selected}
    />
  );
}
