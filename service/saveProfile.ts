import { conflict } from './errors';
import type { Form } from './http';
import { counties } from './world/lists';
import type { Student } from './world/types';
import type { World } from './world/world';

/** Everything that the forms about oneself send; a field that is missing stays as it was. */
export interface ProfileFields {
  firstName?: string;
  lastName?: string;
  email?: string;
  expectedExam?: string;
  program?: string;
  institutionId?: number;
  zelProgramId?: number;
  countyIds?: number[];
  info?: Record<string, unknown>;
}

const TEXTS = ['phone', 'addressStreet', 'addressPostCode', 'addressCity', 'studyPlace', 'sex'];
const LISTS = ['employmentTypes', 'companySizes'];

const split = (text: string) => text.split(',').filter(Boolean);
const isSet = (id: unknown) => Number(id) > 0;

export function fieldsOfForm(form: Form): ProfileFields {
  const given = (name: string) => (form.has(name) ? form.text(name) : undefined);
  const info: Record<string, unknown> = {};
  for (const name of TEXTS) if (form.has(name)) info[name] = form.text(name);
  for (const name of LISTS) if (form.has(name)) info[name] = split(form.text(name));
  if (form.has('companySearchable')) info.companySearchable = form.text('companySearchable') === 'true';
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

export interface ProfileJson extends Record<string, unknown> {
  email?: string;
  expectedExam?: string;
  program?: string;
  primaryInstitution?: { institutionId: number };
  zelProgram?: { zelProgramId: number };
  countyIds?: { countyId: number }[];
}

export function fieldsOfJson(body: ProfileJson): ProfileFields {
  const names = [...TEXTS, ...LISTS, 'companySearchable', 'studyPacePercentage'].filter((name) => name in body);
  return {
    email: body.email,
    expectedExam: body.expectedExam,
    program: body.program,
    institutionId: body.primaryInstitution?.institutionId,
    zelProgramId: body.zelProgram?.zelProgramId,
    countyIds: body.countyIds?.map(({ countyId }) => countyId),
    info: Object.fromEntries(names.map((name) => [name, body[name]])),
  };
}

export function saveProfile(world: World, student: Student, fields: ProfileFields) {
  const { email, expectedExam, institutionId, zelProgramId, countyIds } = fields;
  if (email) {
    const owner = world.findByEmail(email);
    if (owner && owner !== student) throw conflict('EMAIL');
    student.email = email.trim().toLowerCase();
  }
  if (expectedExam) {
    student.expectedExam = expectedExam;
    student.hasSetExpectedExam = true;
  }
  student.firstName = fields.firstName?.trim() || student.firstName;
  student.lastName = fields.lastName?.trim() || student.lastName;
  student.program = fields.program ?? student.program;
  if (isSet(institutionId)) student.institutionId = Number(institutionId);
  if (isSet(zelProgramId)) student.zelProgramId = Number(zelProgramId);
  Object.assign(student.info, fields.info);
  if (countyIds) student.info.counties = counties.filter(({ countyId }) => countyIds.includes(countyId));
}
