import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { OnboardingSelectInput } from '#/components/inputs/OnboardingSelectInput';
import { type FieldProps, useField } from '#/components/inputs/useField';
import { programTitle } from '#/components/sheets/programTitle';
import { SelectProgramSlideUp, type ZelProgramDTO } from '#/components/sheets/SelectProgramSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props<Fields extends FieldValues> extends FieldProps<Fields> {
  placeholder: string;
  /** Only programmes of this university are offered. */
  institutionId?: number;
}

/** A form's study programme, as the search returned it or as the student worded it. */
export function ProgramInput<Fields extends FieldValues>({ name, control, placeholder, institutionId }: Props<Fields>) {
  const { language } = useTranslation();
  const slideUp = useRef<SlideUpHandle>(null);
  const field = useField<Partial<ZelProgramDTO>, Fields>({ name, control });
  return (
    <>
      <OnboardingSelectInput
        ref={field.boxRef}
        icon={
          <View style={styles.icon}>
            <MaterialIcons name="library-books" size={25} color={color.white} />
          </View>
        }
        textValue={programTitle(field.value, language) || placeholder}
        onPress={() => slideUp.current?.show()}
      />
      <SelectProgramSlideUp slideUpRef={slideUp} institutionId={institutionId} onSelect={field.onChange} />
    </>
  );
}

const styles = StyleSheet.create({ icon: { width: 30, alignItems: 'center' } });
