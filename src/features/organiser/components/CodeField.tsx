import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { CodeInput } from '#/components/inputs/CodeInput';
import { InputError } from '#/components/inputs/InputError';
import { type FieldProps, useField } from '#/components/inputs/useField';

/** The code that unlocks something for its buyers. */
export function CodeField<Values extends FieldValues>(input: FieldProps<Values>) {
  const field = useField<string, Values>(input);
  return (
    <View ref={field.boxRef}>
      <CodeInput darkMode keyboardType="default" value={field.value} setValue={field.onChange} />
      <InputError message={field.errorMessage} />
    </View>
  );
}
