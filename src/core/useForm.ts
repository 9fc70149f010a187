// biome-ignore lint/style/noRestrictedImports: here it is made safe
import { type FieldValues, type UseFormProps, useFormState, useForm as useWholeForm } from 'react-hook-form';

/**
 * A form, without what the library changes in place: components that the compiler keeps never hear of that. What is
 * wrong is told by `useFormState`, and what a field holds by `useFieldValue`.
 */
export function useForm<Values extends FieldValues, Sent = Values>(options: UseFormProps<Values, unknown, Sent>) {
  const { formState: _, watch: _watch, getFieldState: _getFieldState, ...form } = useWholeForm(options);
  const { isDirty: isChanged } = useFormState(form);
  return { ...form, isChanged };
}
