/*
 * Routes by which a student changes their own profile and list of work experiences. The handlers
 * get the caller as `student` and change that object in place; names, exam and the larger profile
 * forms go through saveProfile, while hobbies, tours and language are set directly. Handlers that
 * answer with the profile build the view after the change, so the app sees what was stored.
 * Created and updated work experiences both pass through experienceOf, which turns a sent form
 * into the entry kept on the student.
 */
import * as v from 'valibot';
import { forbidden, notFound } from '../errors';
import type { Asking } from '../http';
import type { Router } from '../router';
import { fieldsOfForm, fieldsOfJson, profileSchema, saveProfile } from '../saveProfile';
import { filledText, id, text } from '../schemas';
import { studentView } from '../views/students';
import { hobbies } from '../world/lists';
import type { WorkExperience } from '../world/students';
import type { World } from '../world/world';

const experience = v.object({
  workExperienceRole: filledText,
  workExperienceType: v.picklist(['WORK', 'OTHER_PROJECT', 'OTHER']),
  workExperienceFrom: text,
  workExperienceTo: v.nullish(text),
  onGoing: v.optional(v.boolean(), false),
  description: v.optional(text, ''),
  workExperienceCompany: v.optional(text),
  company: v.optional(v.object({ companyId: id })),
  metadatas: v.optional(v.array(v.object({ metadataId: id })), []),
});
const experienceId = v.object({ workExperienceId: id });

/**
 * Builds a whole entry from the form and keeps nothing of an earlier one: an update that leaves
 * out `description` stores '' in its place. The id comes from the caller, since a form for a new
 * experience has none.
 */
function experienceOf(world: World, id: number, form: v.InferOutput<typeof experience>): WorkExperience {
  const company = world.companies.find(form.company?.companyId);
  // The spread has to come first, so that the fields below win over those sent. `company`, for
  // one, arrives as a bare companyId and is stored with its name, or as undefined when no company
  // was found; the name typed by the student then stands in.
  return {
    ...form,
    id,
    workExperienceId: id,
    workExperienceCompanyName: company?.name ?? form.workExperienceCompany,
    company: company && { companyId: company.id, companyName: company.name },
    pictureUrl: company && `/media/company/${company.id}.svg`,
    metadatas: form.metadatas.map(({ metadataId }) => ({ id: metadataId, metadataId })),
  };
}

/**
 * One to four hobbies, so an empty list is refused and cannot be used to clear the choice.
 */
const hobbyIds = v.pipe(v.array(v.object({ hobbyId: id })), v.minLength(1), v.maxLength(4));
const name = { firstName: filledText, lastName: filledText };

/** What a student saves about oneself. */
export function profileRoutes({ post, upload, delete: remove }: Router) {
  // The student is passed twice, as the one who looks and the one looked at.
  const own = ({ world, student }: Asking) => studentView(world, student, student);

  post('/api/student/setHobbies', hobbyIds, ({ student, body }) => {
    const ids = body.map(({ hobbyId }) => hobbyId);
    student.hobbyIds = ids;
    student.hasSetHobbies = true;
    // Going through the ids rather than the hobbies gives the answer in the order chosen: ids 7, 2
    // come back as hobby 7, then 2. An id without a hobby adds nothing.
    return ids.flatMap((id) => hobbies.filter(({ hobbyId }) => hobbyId === id));
  });
  // The body is a bare string of digits, stored as a number: '12' becomes 12, while '-1' fails at
  // the digits check.
  post('/api/student/setTakenTours', v.pipe(v.string(), v.digits(), v.transform(Number)), ({ student, body }) => {
    student.takenTours = body;
  });
  post('/api/student/setExpectedExam', filledText, (call) => {
    saveProfile(call.world, call.student, { expectedExam: call.body });
    return own(call);
  });
  post('/api/student/setLanguage', v.picklist(['sv', 'en']), ({ student, body }) => {
    student.language = body;
    return { language: body };
  });
  post('/api/student/setStudentOnlyName', v.object(name), (call) => {
    const { firstName, lastName } = call.body;
    saveProfile(call.world, call.student, { firstName, lastName });
    return own(call);
  });
  post(
    '/api/student/setRestrictedFields',
    v.object({ ...name, personOfficialId: text }),
    ({ world, student, body }) => {
      // The first change passes and sets the flag; from the second on, the student also needs
      // allowedToChangeRestrictedFields. That permission is not used up here, so it holds for
      // later calls too.
      if (student.hasChangedRestrictedFields && !student.allowedToChangeRestrictedFields) throw forbidden();
      student.hasChangedRestrictedFields = true;
      const { firstName, lastName, personOfficialId } = body;
      saveProfile(world, student, { firstName, lastName, info: { personOfficialId } });
    },
  );
  post('/api/student/v3/setStudent', profileSchema, (call) => {
    saveProfile(call.world, call.student, fieldsOfJson(call.body));
    return own(call);
  });
  upload('/api/student/v4/setStudentWithImage', async (call) => {
    saveProfile(call.world, call.student, fieldsOfForm(call.body));
    const [picture] = call.body.files('profilePicture');
    // Awaited before the view is built, so the answer carries the new picture. Without a file the
    // earlier picture stays. The other fields are already saved by now.
    if (picture) call.student.pictureUrl = await call.world.uploads.keep(picture);
    return own(call);
  });

  post('/api/workExperience/createWorkExperience', experience, ({ world, student, body }) => {
    const created = experienceOf(world, world.nextId(), body);
    // New entries go to the front of the list.
    student.workExperiences.unshift(created);
    return created;
  });
  // Takes what creation takes plus the id, as one flat object.
  const changedExperience = v.object({ ...experience.entries, ...experienceId.entries });
  post('/api/workExperience/updateWorkExperience', changedExperience, ({ world, student, body }) => {
    const index = student.workExperiences.findIndex(({ id }) => id === body.workExperienceId);
    if (index < 0) throw notFound();
    // Replaced at its own index, so an edited entry keeps its place in the list as well as its id.
    student.workExperiences[index] = experienceOf(world, student.workExperiences[index].id, body);
    return student.workExperiences[index];
  });
  remove('/api/workExperience/deleteWorkExperience', experienceId, ({ student, body }) => {
    // An id that is not in the list changes nothing and raises no error, unlike an update, which
    // answers with notFound.
    student.workExperiences = student.workExperiences.filter(({ id }) => id !== body.workExperienceId);
  });
}
