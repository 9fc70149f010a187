/*
 * Shows the expected semester as a field that opens a sheet when touched, bound to `expectedExam`
 * of the profile form. The chosen semester has no copy here: the sheet gets the form's value as
 * `selected` and writes a new one through `field.onChange`.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef } from 'react';
import type { Control } from 'react-hook-form';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { useField } from '#/components/inputs/useField';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId } from '#/components/sheets/selection';
import { color } from '#/components/theme';
import { SemesterSlideUp } from '#/features/auth/verification/components/SemesterSlideUp';
import { semesterLabel } from '#/features/auth/verification/graduationSemesterOptions';
import { useTranslation } from '#/i18n';
import type { ProfileForm } from '../profileForm';

/** When the student expects to graduate, or did. */
export function SemesterField({ control }: { control: Control<ProfileForm> }) {
  const { t } = useTranslation();
  const slideUp = useRef<SlideUpHandle>(null);
  const field = useField<SelectionId[], ProfileForm>({ control, name: 'expectedExam' });
  // The form keeps this single choice as a list, the shape that the sheet takes and gives back. An
  // empty list leaves `chosen` undefined, so the placeholder shows instead of a label;
  // `profileSchema` refuses that empty list.
  const [chosen] = field.value;
  const placeholder = t('profile.editProfile.basicInfo.expectedExamPlaceholder');
  return (
    <>
      <CustomInputViewWithTouch
        ref={field.boxRef}
        header={t('profile.editProfile.basicInfo.expectedExamHeader')}
        padding={9}
        value={chosen ? semesterLabel(String(chosen), t) : ''}
        showValue={Boolean(chosen)}
        placeholder={placeholder}
        icon={<MaterialIcons name="expand-more" size={22} color={color.grayDark} />}
        error={field.error}
        onPress={() => slideUp.current?.show()}
      />
      <SemesterSlideUp slideUpRef={slideUp} title={placeholder} selected={field.value} onSelect={field.onChange} />
    </>
  );
}
