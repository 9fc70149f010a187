import type { Translate } from '#/i18n';
import { rule } from './rule';

const LOWEST = 10;

/** A price as it is typed, in kronor: three digits after a sign would be thousands. `typedIn` tells none for what is free. */
export const priceRules = <Form extends object>(
  t: Translate,
  field: keyof Form & string,
  typedIn: (form: Form) => string | null,
) => {
  const on = (holds: (typed: string) => boolean, message?: string) =>
    rule<Form>(
      field,
      (form) => {
        const typed = typedIn(form);
        return typed === null || holds(typed);
      },
      message,
    );
  return [
    on((typed) => typed.trim() !== ''),
    on((typed) => /^\s*\d+([.,]\d{1,2})?\s*$/.test(typed), t('general.inputError.mustBeNumber')),
    on((typed) => Number.parseInt(typed, 10) >= LOWEST, t('general.inputError.minimumNumber', { count: LOWEST })),
  ];
};
