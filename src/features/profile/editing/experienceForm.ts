/*
 * Carries an experience from the service's record into form values, checks them and builds the
 * request from them. `experienceDefaults` fills the form, `experienceSchema` checks it and
 * `toExperienceRequest` turns it into what is sent. An employer with the id `FREE_TEXT` is known
 * by name only, and of the list in `type` only the first entry counts.
 */
import { format } from 'date-fns/format';
import * as v from 'valibot';
import { pickerDate, pickerText } from '#/core/dateTimeUtils';
import type { WorkExperienceDTO } from '../types';

/** What stands for an employer whom the service has no record of. */
export const FREE_TEXT = -1;

/**
 * Only tests the text. A role with spaces around it passes and keeps them.
 */
const isFilled = (text: string) => text.trim() !== '';
/**
 * Days are compared as text, which sorts like the dates because the year comes first and every
 * part has a fixed width. The time of day falls away, so from 09:30 to 00:00 on the same day is a
 * valid span.
 */
const day = (date: Date) => format(date, 'yyyy-MM-dd');

export const isEmployed = (type: string[]) => type[0] === 'WORK';

/**
 * `partialCheck` depends only on the fields it names, so a value of the wrong type elsewhere does
 * not keep these two rules from running. `forward` puts the issue on `employer` or `to` instead of
 * on the whole form.
 */
export const experienceSchema = v.pipe(
  v.object({
    role: v.pipe(v.string(), v.check(isFilled)),
    type: v.pipe(v.array(v.string()), v.minLength(1)),
    employer: v.object({ label: v.string(), id: v.number() }),
    description: v.string(),
    hobbies: v.array(v.number()),
    from: v.date(),
    to: v.date(),
    ongoing: v.boolean(),
  }),
  v.forward(
    v.partialCheck([['type'], ['employer']], ({ type, employer }) => !isEmployed(type) || isFilled(employer.label)),
    ['employer'],
  ),
  v.forward(
    v.partialCheck([['from'], ['to'], ['ongoing']], ({ from, to, ongoing }) => ongoing || day(from) <= day(to)),
    ['to'],
  ),
);

export type ExperienceForm = v.InferOutput<typeof experienceSchema>;

/** Without a record the form is for a new experience, which starts and ends today. */
export const experienceDefaults = (experience: Partial<WorkExperienceDTO> = {}): ExperienceForm => ({
  role: experience.workExperienceRole ?? '',
  type: experience.workExperienceType ? [experience.workExperienceType] : [],
  employer: {
    label: experience.workExperienceCompanyName ?? '',
    id: experience.company?.companyId ?? FREE_TEXT,
  },
  description: experience.description ?? '',
  hobbies: (experience.metadatas ?? []).map(({ id }) => id),
  from: pickerDate(experience.workExperienceFrom),
  to: pickerDate(experience.workExperienceTo),
  ongoing: experience.onGoing ?? (experience.id !== undefined && !experience.workExperienceTo),
});

/** Only working life has an employer, whatever was chosen before. */
function employerFields({ type, employer }: ExperienceForm) {
  if (!isEmployed(type)) return {};
  if (employer.id === FREE_TEXT) return { workExperienceCompany: employer.label, personal: '' };
  return { company: { companyId: employer.id } };
}

/**
 * `ongoing` wins over the end date: the form still holds a `to`, but it is not sent.
 */
export const toExperienceRequest = (form: ExperienceForm) => ({
  workExperienceRole: form.role,
  workExperienceType: form.type[0],
  description: form.description,
  metadatas: form.hobbies.map((metadataId) => ({ metadataId })),
  workExperienceFrom: pickerText(form.from),
  ...(form.ongoing ? { onGoing: true, workExperienceTo: '' } : { workExperienceTo: pickerText(form.to) }),
  ...employerFields(form),
});

export type ExperienceRequest = ReturnType<typeof toExperienceRequest>;
