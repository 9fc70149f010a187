import * as v from 'valibot';
import { MEMBER_PARAMETERS_OBJECT } from '#/core/constants';
import type { MemberAnswers } from '#/features/clubs/types';
import type { CurrentStudent } from '#/features/profile/types';
import { t } from '#/i18n';
import type { MemberRecord } from '../types';

/** What an applicant can be asked for. */
export type ParameterKey = keyof typeof MEMBER_PARAMETERS_OBJECT;
export type ParameterField = Exclude<(typeof MEMBER_PARAMETERS_OBJECT)[ParameterKey], 'addressInformation'>;
export type MemberParameterValues = Record<Exclude<ParameterField, 'sex'>, string> & { sex: string[] };

/** An address is asked for as a whole and written in three fields, after all others. Nothing is asked twice. */
export function expandAddressInformation(keys: readonly ParameterKey[] = []): ParameterKey[] {
  if (!keys.includes('ADDRESS_INFORMATION')) return [...new Set(keys)];
  const others = keys.filter((key) => !key.startsWith('ADDRESS_'));
  return [...new Set(others), 'ADDRESS_STREET', 'ADDRESS_POST_CODE', 'ADDRESS_CITY'];
}

/** The identity number with its century. Interim ones hold letters too. */
export const officialId = v.pipe(
  v.string(),
  v.transform((id) => id.replace(/[\s\u2010-\u2015-]/g, '')),
  v.length(12, () => t('becomeMember.personOfficialIdWrong')),
);

const filledIn = v.pipe(v.string(), v.trim(), v.minLength(1));
const digits = v.pipe(filledIn, v.regex(/^[\d ]+$/));
const RULES: Partial<Record<ParameterKey, v.GenericSchema>> = {
  FIRST_NAME: filledIn,
  LAST_NAME: filledIn,
  EMAIL: v.pipe(v.string(), v.trim(), v.email()),
  PERSON_OFFICIAL_ID: officialId,
  PHONE_NUMBER: filledIn,
  STUDY_PLACE: filledIn,
  STUDY_PACE_PERCENTAGE: digits,
  PROGRAM: filledIn,
  ADDRESS_STREET: filledIn,
  ADDRESS_CITY: filledIn,
  ADDRESS_POST_CODE: digits,
  SEX: v.pipe(v.array(v.string()), v.minLength(1)),
};

/** Only what is asked for has to be right. */
export function memberParameterSchema(keys: ParameterKey[]) {
  const rules = keys.flatMap((key) => (RULES[key] ? [[MEMBER_PARAMETERS_OBJECT[key], RULES[key]]] : []));
  return v.looseObject(Object.fromEntries(rules)) as unknown as v.GenericSchema<MemberParameterValues>;
}

const text = (value: unknown) => String(value ?? '');

/**
 * Starts from what the club was told before, or else from the student's profile. Names are always the profile's.
 * `checkedId` is the number that the student records were asked about.
 */
export function memberParameterDefaults(
  student: CurrentStudent,
  record?: MemberRecord,
  checkedId?: string,
): MemberParameterValues {
  const told: CurrentStudent | MemberRecord = record ?? student;
  const phone = record ? record.phoneNumber : student.phone || student.phoneNumber;
  return {
    firstName: text(student.firstName),
    lastName: text(student.lastName),
    personOfficialId: text(checkedId || student.personOfficialId || (record ? '' : student.personalNumber)),
    email: text(told.email),
    phoneNumber: text(phone),
    studyPlace: text(told.studyPlace),
    studyPacePercentage: text(told.studyPacePercentage),
    program: text(told.program),
    addressStreet: text(told.addressStreet),
    addressCity: text(told.addressCity),
    addressPostCode: text(told.addressPostCode),
    sex: told.sex ? [told.sex] : [],
    associatedZelClub: text(record?.associatedZelClub),
  };
}

/** The answers to these questions alone, by the fields of the member record. */
export function buildMemberParameterValues(keys: ParameterKey[], form: MemberParameterValues): MemberAnswers {
  const answers = keys.map((key) => {
    const field = MEMBER_PARAMETERS_OBJECT[key] as ParameterField;
    const value = form[field];
    if (field === 'studyPacePercentage') return [field, Number(form[field].replace(/\D/g, ''))];
    return [field, Array.isArray(value) ? value[0] : value];
  });
  return Object.fromEntries(answers);
}
