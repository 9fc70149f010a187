import { type Control, type FieldValues, type Path, type PathValue, useController } from 'react-hook-form';
import { PillTextInput, type PillTextInputProps } from './PillTextInput';

interface Props<Fields extends FieldValues> extends Omit<PillTextInputProps, 'ref' | 'defaultValue'> {
  name: Path<Fields>;
  control: Control<Fields>;
  defaultValue?: PathValue<Fields, Path<Fields>>;
}

/** The large field as part of a form. */
export function BigTextInput<Fields extends FieldValues>({ name, control, defaultValue, ...input }: Props<Fields>) {
  const { field } = useController({ name, control, defaultValue });
  return <PillTextInput {...input} ref={field.ref} value={field.value ?? ''} onChangeText={field.onChange} />;
}
