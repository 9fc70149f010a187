import type { Translate } from '#/i18n';
import { withoutBlanks } from './count';
import { rule } from './rule';

const LOWEST = 10;

export const priceOf = (typed: string) => Number.parseInt(withoutBlanks(typed), 10);

/**
 * A price as it is typed, in kronor: three digits after a sign would be thousands. `typedIn` tells none for what is
 * free.
 */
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
    on((typed) => /^\d+([.,]\d{1,2})?$/.test(withoutBlanks(typed)), t('general.inputError.mustBeNumber')),
    on((typed) => !/[.,]0?[1-9]/.test(typed), t('general.inputError.wholeKronor')),
    on((typed) => priceOf(typed) >= LOWEST, t('general.inputError.minimumNumber', { count: LOWEST })),
  ];
};
