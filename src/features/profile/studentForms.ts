/*
 * Turns what was filled in about a student into a nested record or into flat forms built by
 * formOf. In both, an id of 0 or -1 counts as no choice. The record puts institution and program
 * into objects of their own, while the forms carry bare ids and send missing text as an empty
 * string.
 */
import { formOf } from '#/core/requests/formOf';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import type { SetNameParams, SetUserInfoParams } from './types';

/** Pickers say 0 or -1 where nothing is chosen. */
const chosen = (id: number | undefined | null) => (id && id !== -1 ? id : undefined);

/**
 * Only null and undefined become empty: `companySearchable: false` stays false.
 */
const fieldText = (value: unknown) => value ?? '';

/** What a student studies, as far as it is known. */
export const studyFields = (institutionId?: number, zelProgramId?: number) => ({
  ...(chosen(institutionId) && { primaryInstitution: { institutionId } }),
  ...(chosen(zelProgramId) && { zelProgram: { zelProgramId } }),
});

/**
 * Fields are named one by one, so nothing else from the params gets in. One that is missing is
 * still there as undefined and would overwrite a value if spread over another record; an
 * institution or program that isn't chosen leaves no key at all.
 */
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

/**
 * Unlike the text fields, a study pace of 0 is sent as empty. Missing lists are sent as empty
 * ones.
 */
export const profileForm = (params: SetUserInfoParams, profilePicture: PickedImage) =>
  formOf({
    primaryInstitutionId: chosen(params.primaryInstitution?.institutionId),
    phone: fieldText(params.phone),
    companySearchable: fieldText(params.companySearchable),
    email: fieldText(params.email),
    expectedExam: fieldText(params.expectedExam),
    countyIds: (params.counties ?? []).map(({ countyId }) => countyId),
    employmentTypes: params.employmentTypes ?? [],
    companySizes: params.companySizes ?? [],
    addressStreet: fieldText(params.addressStreet),
    addressPostCode: fieldText(params.addressPostCode),
    addressCity: fieldText(params.addressCity),
    studyPacePercentage: params.studyPacePercentage || '',
    studyPlace: fieldText(params.studyPlace),
    sex: fieldText(params.sex),
    program: fieldText(params.program),
    zelProgramId: chosen(params.zelProgram?.zelProgramId),
    profilePicture,
  });

/**
 * The program's id is `programId` in these params, but goes out as `zelProgramId` as in the
 * profile form.
 */
export const nameForm = (params: SetNameParams, profilePicture: PickedImage) =>
  formOf({
    firstName: params.firstName,
    lastName: params.lastName,
    profilePicture,
    expectedExam: fieldText(params.expectedExam),
    programText: fieldText(params.programText),
    zelProgramId: chosen(params.programId),
    email: fieldText(params.email),
    phone: fieldText(params.phone),
    studyPacePercentage: params.studyPacePercentage || '',
  });
