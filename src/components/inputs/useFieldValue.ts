import { type Control, type FieldPath, type FieldPathValue, type FieldValues, useWatch } from 'react-hook-form';

/**
 * What a form's field holds now. Components that the compiler keeps don't hear of changes through the form's own
 * `watch` or `getValues`; through this they do.
 */
export const useFieldValue = <Values extends FieldValues, Name extends FieldPath<Values>>(
  // biome-ignore lint/suspicious/noExplicitAny: what the form hands on is of no interest here
  control: Control<Values, any, any>,
  name: Name,
): FieldPathValue<Values, Name> => useWatch({ control, name });
