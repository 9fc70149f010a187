import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { appendPicture } from '#/platform/pictures/upload';
import type { SetNameParams, SetUserInfoParams } from './types';

/** Pickers say 0 or -1 where nothing is chosen. */
const isChosen = (id: number | undefined | null): id is number => Boolean(id) && id !== -1;

const fieldText = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** What a student studies, as far as it is known. */
export const studyFields = (institutionId?: number, zelProgramId?: number) => ({
  ...(isChosen(institutionId) && { primaryInstitution: { institutionId } }),
  ...(isChosen(zelProgramId) && { zelProgram: { zelProgramId } }),
});

export const profileRecord = ({ counties, primaryInstitution, zelProgram, image, ...fields }: SetUserInfoParams) => ({
  phone: fields.phone,
  companySearchable: fields.companySearchable,
  email: fields.email,
  expectedExam: fields.expectedExam,
  countyIds: counties,
  employmentTypes: fields.employmentTypes,
  companySizes: fields.companySizes,
  addressStreet: fields.addressStreet,
  addressPostCode: fields.addressPostCode,
  addressCity: fields.addressCity,
  studyPacePercentage: fields.studyPacePercentage,
  studyPlace: fields.studyPlace,
  sex: fields.sex,
  program: fields.program,
  ...studyFields(primaryInstitution?.institutionId, zelProgram?.zelProgramId),
});

export async function profileForm(params: SetUserInfoParams, picture: PickedImage) {
  const form = new FormData();
  const institutionId = params.primaryInstitution?.institutionId;
  const zelProgramId = params.zelProgram?.zelProgramId;
  if (isChosen(institutionId)) form.append('primaryInstitutionId', String(institutionId));
  form.append('phone', fieldText(params.phone));
  form.append('companySearchable', fieldText(params.companySearchable));
  form.append('email', fieldText(params.email));
  form.append('expectedExam', fieldText(params.expectedExam));
  form.append('countyIds', (params.counties ?? []).map(({ countyId }) => countyId).join(','));
  form.append('employmentTypes', (params.employmentTypes ?? []).join(','));
  form.append('companySizes', (params.companySizes ?? []).join(','));
  form.append('addressStreet', fieldText(params.addressStreet));
  form.append('addressPostCode', fieldText(params.addressPostCode));
  form.append('addressCity', fieldText(params.addressCity));
  form.append('studyPacePercentage', fieldText(params.studyPacePercentage || ''));
  form.append('studyPlace', fieldText(params.studyPlace));
  form.append('sex', fieldText(params.sex));
  form.append('program', fieldText(params.program));
  if (isChosen(zelProgramId)) form.append('zelProgramId', String(zelProgramId));
  await appendPicture(form, 'profilePicture', picture);
  return form;
}

export async function nameForm(params: SetNameParams, picture: PickedImage) {
  const form = new FormData();
  form.append('firstName', params.firstName);
  form.append('lastName', params.lastName);
  await appendPicture(form, 'profilePicture', picture);
  form.append('expectedExam', fieldText(params.expectedExam));
  form.append('programText', fieldText(params.programText));
  if (isChosen(params.programId)) form.append('zelProgramId', String(params.programId));
  form.append('email', fieldText(params.email));
  form.append('phone', fieldText(params.phone));
  form.append('studyPacePercentage', fieldText(params.studyPacePercentage || ''));
  return form;
}
