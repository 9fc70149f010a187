import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormTextInput } from '#/components/inputs/FormTextInput';

/** A whole number, as it is typed. */
export const NumberField = <Values extends FieldValues>(input: ComponentProps<typeof FormTextInput<Values>>) => (
  <FormTextInput darkMode multiline={false} keyboardType="number-pad" {...input} />
);
