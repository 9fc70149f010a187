import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef } from 'react';
import type { Control } from 'react-hook-form';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { useField } from '#/components/inputs/useField';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { programTitle } from '#/components/sheets/programTitle';
import { SelectProgramSlideUp } from '#/components/sheets/SelectProgramSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { ProfileForm } from '../profileForm';

/** What the student studies, searched for among the programmes of the chosen university. */
export function ProgramField({ control }: { control: Control<ProfileForm> }) {
  const { t, language } = useTranslation();
  const slideUp = useRef<SlideUpHandle>(null);
  const field = useField<ProfileForm['program'], ProfileForm>({ control, name: 'program' });
  const [institutionId] = useFieldValue(control, 'primaryInstitution');
  const title = programTitle(field.value, language);
  return (
    <>
      <CustomInputViewWithTouch
        header={t('becomeMember.program')}
        padding={9}
        value={title}
        showValue={title !== ''}
        placeholder={t('general.actions.selectInfoPlaceholder')}
        icon={<MaterialIcons name="expand-more" size={22} color={color.grayDark} />}
        onPress={() => slideUp.current?.show()}
      />
      <SelectProgramSlideUp slideUpRef={slideUp} institutionId={institutionId} onSelect={field.onChange} />
    </>
  );
}
