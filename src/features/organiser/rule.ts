import * as v from 'valibot';

/** Says at one field what is wrong with it in the light of the others; without words of its own, that it is mandatory. */
export const rule = <Form extends object>(
  field: keyof Form & string,
  holds: (form: Form) => boolean,
  message?: string,
): v.BaseValidation<Form, Form, v.BaseIssue<unknown>> =>
  v.forward(v.check(holds, message as string) as never, [field] as never) as never;
