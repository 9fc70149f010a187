/*
 * Turns the student's record into values for the profile form, checks them and builds the request
 * from them. `profileDefaults` fills what the record lacks, and `profileSchema` tidies email and
 * phone while it checks. `toProfileRequest` is meant for that checked output, since raw values
 * would go out untidied. Single choices such as `sex` are lists in the form, wrapped by the
 * defaults and unwrapped for the request.
 */
import * as v from 'valibot';
import { programTitle } from '#/components/sheets/programTitle';
import { t } from '#/i18n';
import type { CurrentStudent, SetUserInfoParams } from '../types';

/** What stands for a university, or a programme, that the service has no record of. */
const NONE = -1;

const text = v.string();
const choices = v.array(text);
/**
 * An empty text passes, so study pace and post code may be left blank.
 */
const digits = v.pipe(text, v.regex(/^[\d ]*$/));

/** Without what people write between the digits, and without the zero that nobody dials after a country's number. */
const tidyNumber = (phone: string) =>
  phone
    .replace(/^(\s*(?:\+|00)[\d\s]+)\(0\)/, '$1')
    .replace(/[\s()/.\u2010-\u2015]+/g, ' ')
    .trim();

/**
 * The phone is tidied before its pattern is tested, and the order matters: "+46 (0)70-123 45 67"
 * becomes "+46 70-123 45 67", while its brackets would fail the pattern. The message is a
 * function, so it is translated when a check fails and not when the module loads.
 */
export const profileSchema = v.object({
  /** Only a picture that was just picked has a type. */
  image: v.object({ uri: text, name: text, type: text }),
  sex: choices,
  primaryInstitution: v.pipe(v.array(v.number()), v.minLength(1)),
  expectedExam: v.pipe(choices, v.minLength(1)),
  program: v.object({ id: v.number(), titleSv: v.nullish(text), titleEn: v.nullish(text) }),
  studyPacePercentage: digits,
  studyPlace: text,
  companySearchable: v.boolean(),
  companySizes: choices,
  employmentTypes: choices,
  counties: v.array(v.number()),
  email: v.pipe(text, v.trim(), v.email()),
  phone: v.pipe(
    text,
    v.transform(tidyNumber),
    v.regex(/^\+?[\d -]*$/, () => t('profile.editProfile.contact.phoneWrong')),
  ),
  addressStreet: text,
  addressPostCode: digits,
  addressCity: text,
});

export type ProfileForm = v.InferOutput<typeof profileSchema>;

/**
 * A missing university becomes [-1], which satisfies the minimum of one entry. A missing semester
 * becomes an empty list, which the schema refuses until one is chosen. A programme known only by
 * name gets that name in both languages.
 */
export const profileDefaults = (student: CurrentStudent): ProfileForm => ({
  image: { uri: student.pictureUrl ?? '', name: '', type: '' },
  sex: student.sex ? [student.sex] : [],
  primaryInstitution: [student.primaryInstitution?.id ?? NONE],
  expectedExam: student.expectedExam ? [student.expectedExam] : [],
  program: {
    id: student.zelProgram?.id ?? NONE,
    titleSv: student.zelProgram?.titleSv ?? student.program ?? '',
    titleEn: student.zelProgram?.titleEn ?? student.program ?? '',
  },
  studyPacePercentage: String(student.studyPacePercentage ?? ''),
  studyPlace: student.studyPlace ?? '',
  companySearchable: student.companySearchable ?? false,
  companySizes: student.companySizes ?? [],
  employmentTypes: student.employmentTypes ?? [],
  counties: (student.counties ?? []).map(({ countyId }) => countyId),
  email: student.email ?? '',
  phone: student.phone ?? '',
  addressStreet: student.addressStreet ?? '',
  addressPostCode: student.addressPostCode ?? '',
  addressCity: student.addressCity ?? '',
});

/**
 * `same` holds the fields that go out under the same name and in the same shape. A field added to
 * the form is sent with them unless it is taken out here.
 */
export function toProfileRequest(form: ProfileForm, language: string): SetUserInfoParams {
  const { image, sex, primaryInstitution, expectedExam, program, studyPacePercentage, counties, ...same } = form;
  // "50" gives 50, "5 0" gives 5, and a text without digits matches nothing and is sent as null.
  const [pace] = studyPacePercentage.match(/\d+/) ?? [];
  return {
    ...same,
    ...(image.type && { image }),
    sex: sex[0] ?? 'UNKNOWN',
    primaryInstitution: { institutionId: primaryInstitution[0] },
    expectedExam: expectedExam[0],
    program: programTitle(program, language),
    ...(program.id !== NONE && { zelProgram: { zelProgramId: program.id } }),
    studyPacePercentage: pace === undefined ? null : Number(pace),
    counties: counties.map((countyId) => ({ countyId })),
  };
}
