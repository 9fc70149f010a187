/** Thousands may stand apart, by whatever blank a keyboard gives. */
export const withoutBlanks = (typed: string) => typed.trim().replace(/(\d)\s(?=\d{3}(\D|$))/g, '$1');

/** How many of something were typed; NaN for what is no whole number. */
export const countOf = (typed: string) => (/^\d+$/.test(withoutBlanks(typed)) ? Number(withoutBlanks(typed)) : NaN);

export const isCount = (typed: string) => !Number.isNaN(countOf(typed));
