import { useRef } from 'react';
import { type FieldValues, useFormState } from 'react-hook-form';
import { View } from 'react-native';
import { CustomInputHeader } from '#/components/inputs/CustomInputHeader';
import { FormImageInput } from '#/components/inputs/FormImageInput';
import type { FieldProps } from '#/components/inputs/useField';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { WINDOW_WIDTH } from '#/core/constants';

interface Props<Values extends FieldValues> extends FieldProps<Values> {
  header: string;
  round?: boolean;
  /** Travels as text inside its record. */
  base64?: boolean;
}

/** A picture under its label, so large that two stand side by side. */
export function PictureField<Values extends FieldValues>({ header, ...input }: Props<Values>) {
  const slideUpRef = useRef<SlideUpHandle>(null);
  const { control, name } = input;
  const { errors } = useFormState({ control, name });
  return (
    <View>
      {/* The button that removes the picture reaches above its corner. */}
      <CustomInputHeader darkMode marginBottom={10} error={errors[name]}>
        {header}
      </CustomInputHeader>
      <FormImageInput {...input} darkMode slideUpRef={slideUpRef} size={WINDOW_WIDTH / 2 - 40} />
    </View>
  );
}
