/*
 * Brings edits of a student's profile into one shape and writes them to the student. fieldsOfForm
 * and fieldsOfJson translate the two kinds of request into ProfileFields; other callers may build
 * that object themselves. saveProfile is the step that changes the student, and it decides field
 * by field whether a value counts as given.
 */
import * as v from 'valibot';
import { conflict } from './errors';
import type { Form } from './http';
import { id, text } from './schemas';
import { counties } from './world/lists';
import type { Student } from './world/students';
import type { World } from './world/world';

/** Everything that the forms about oneself send; a field that is missing stays as it was. */
export interface ProfileFields {
  firstName?: string;
  lastName?: string;
  email?: string | null;
  expectedExam?: string | null;
  program?: string | null;
  institutionId?: number | null;
  zelProgramId?: number | null;
  countyIds?: number[];
  info?: Record<string, unknown>;
}

const TEXTS = ['phone', 'addressStreet', 'addressPostCode', 'addressCity', 'studyPlace', 'sex'];
const LISTS = ['employmentTypes', 'companySizes'];

/**
 * Splitting an empty text gives one empty entry, which the filter removes: '' becomes [] and
 * 'a,,b' becomes ['a', 'b'].
 */
const split = (text: string) => text.split(',').filter(Boolean);
/**
 * Null counts as 0 and undefined as NaN, so both fail here just like the 0 and -1 of a picker.
 */
const isSet = (id: unknown) => Number(id) > 0;

export function fieldsOfForm(form: Form): ProfileFields {
  // Keeps a field that was not sent (undefined) apart from one that was sent empty.
  const given = (name: string) => (form.has(name) ? form.text(name) : undefined);
  const info: Record<string, unknown> = {};
  for (const name of TEXTS) if (form.has(name)) info[name] = form.text(name);
  for (const name of LISTS) if (form.has(name)) info[name] = split(form.text(name));
  if (form.has('companySearchable')) info.companySearchable = form.text('companySearchable') === 'true';
  // '50' becomes 50, while '', '0' and anything that is no number become null, which clears the
  // stored pace.
  if (form.has('studyPacePercentage')) info.studyPacePercentage = Number(form.text('studyPacePercentage')) || null;
  return {
    firstName: given('firstName'),
    lastName: given('lastName'),
    email: given('email'),
    expectedExam: given('expectedExam'),
    program: given('programText') ?? given('program'),
    institutionId: Number(form.text('primaryInstitutionId')),
    zelProgramId: Number(form.text('zelProgramId')),
    countyIds: form.has('countyIds') ? split(form.text('countyIds')).map(Number) : undefined,
    info,
  };
}

const optionalText = v.nullish(text);

export const profileSchema = v.object({
  email: optionalText,
  expectedExam: optionalText,
  program: optionalText,
  primaryInstitution: v.optional(v.object({ institutionId: id })),
  zelProgram: v.optional(v.object({ zelProgramId: id })),
  countyIds: v.optional(v.array(v.object({ countyId: id }))),
  phone: optionalText,
  addressStreet: optionalText,
  addressPostCode: optionalText,
  addressCity: optionalText,
  studyPlace: optionalText,
  sex: optionalText,
  employmentTypes: v.nullish(v.array(text)),
  companySizes: v.nullish(v.array(text)),
  companySearchable: v.nullish(v.boolean()),
  studyPacePercentage: v.nullish(v.union([v.number(), v.pipe(text, v.transform(Number), v.number())])),
});

/**
 * Whatever is not picked out by name ends up in info, so a field added to profileSchema is stored
 * in student.info unless it is named here too.
 */
export const fieldsOfJson = ({
  email,
  expectedExam,
  program,
  primaryInstitution,
  zelProgram,
  countyIds,
  ...info
}: v.InferOutput<typeof profileSchema>): ProfileFields => ({
  email,
  expectedExam,
  program,
  institutionId: primaryInstitution?.institutionId,
  zelProgramId: zelProgram?.zelProgramId,
  countyIds: countyIds?.map(({ countyId }) => countyId),
  info,
});

export function saveProfile(world: World, student: Student, fields: ProfileFields) {
  const { email, expectedExam, institutionId, zelProgramId, countyIds } = fields;
  if (email) {
    const owner = world.students.findByEmail(email);
    // Thrown before the first assignment, so a refused save changes nothing. Sending one's own
    // address again is no conflict.
    if (owner && owner !== student) throw conflict('EMAIL');
    student.email = email.trim().toLowerCase();
  }
  if (expectedExam) {
    student.expectedExam = expectedExam;
    student.hasSetExpectedExam = true;
  }
  // A blank name counts as not given and keeps the old one.
  student.firstName = fields.firstName?.trim() || student.firstName;
  student.lastName = fields.lastName?.trim() || student.lastName;
  if (fields.program) {
    student.program = fields.program;
    // One that the student worded is none of the catalogue's.
    student.zelProgramId = undefined;
  }
  if (isSet(institutionId)) student.institutionId = Number(institutionId);
  // Has to come after the program text, which clears this id; a request with both keeps the text
  // and the chosen id.
  if (isSet(zelProgramId)) student.zelProgramId = Number(zelProgramId);
  // Merges key by key, with a list replacing the former list as a whole; without info nothing
  // happens.
  Object.assign(student.info, fields.info);
  // Ids unknown to the catalogue vanish, and the order is the catalogue's. An empty list is still
  // a given one and clears the counties.
  if (countyIds) student.info.counties = counties.filter(({ countyId }) => countyIds.includes(countyId));
}
