import type { TextKey } from '#/i18n';

/** What applicants can answer, as the service writes it. */
export const SEXES = {
  MALE: 'becomeMember.male',
  FEMALE: 'becomeMember.female',
  NON_BINARY: 'becomeMember.nonBinary',
  OTHER: 'becomeMember.other',
  PRIVATE: 'becomeMember.private',
} as const satisfies Record<string, TextKey>;
