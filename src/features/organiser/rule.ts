import * as v from 'valibot';

/**
 * Says at one field what is wrong with it in the light of the others; without words of its own, that it is mandatory.
 * What is wrong with a list as such belongs to its `root`: the list itself holds what is wrong with its entries.
 */
export const rule = <Form extends object>(
  field: (keyof Form & string) | `${keyof Form & string}.root`,
  holds: (form: Form) => boolean,
  message?: string,
): v.BaseValidation<Form, Form, v.BaseIssue<unknown>> =>
  v.forward(v.check(holds, message as string) as never, field.split('.') as never) as never;

/** What a form holds, as its fields say, for rules that look at several of them. */
export type FormOf<Fields extends v.ObjectEntries> = v.InferOutput<v.ObjectSchema<Fields, undefined>>;
