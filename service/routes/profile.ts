import { badRequest, forbidden, notFound } from '../errors';
import { type Call, readForm } from '../http';
import type { Router } from '../router';
import { fieldsOfForm, fieldsOfJson, type ProfileJson, saveProfile } from '../saveProfile';
import { studentView } from '../views/students';
import { hobbies } from '../world/lists';
import type { WorkExperience } from '../world/types';
import type { World } from '../world/world';

type ExperienceForm = Record<string, unknown> & {
  workExperienceId?: number;
  workExperienceCompany?: string;
  company?: { companyId: number };
  metadatas?: { metadataId: number }[];
};

function experienceOf(world: World, id: number, form: ExperienceForm): WorkExperience {
  const company = world.companies.find((entry) => entry.id === form.company?.companyId);
  return {
    ...form,
    id,
    workExperienceId: id,
    workExperienceCompanyName: company?.name ?? form.workExperienceCompany,
    company: company && { companyId: company.id, companyName: company.name },
    pictureUrl: company && `/media/company/${company.id}.svg`,
    onGoing: form.onGoing === true,
    metadatas: (form.metadatas ?? []).map(({ metadataId }) => ({ id: metadataId, metadataId })),
  };
}

/** What a student saves about oneself. */
export function profileRoutes({ post, delete: remove }: Router) {
  const own = ({ world, student }: Pick<Call, 'world' | 'student'>) => studentView(world, student, student);

  post('/api/student/setHobbies', ({ student, body }: Call<{ hobbyId: number }[]>) => {
    const ids = body.map(({ hobbyId }) => Number(hobbyId));
    if (ids.length < 1 || ids.length > 4) throw badRequest('HOBBIES');
    student.hobbyIds = ids;
    student.hasSetHobbies = true;
    return ids.flatMap((id) => hobbies.filter(({ hobbyId }) => hobbyId === id));
  });
  post('/api/student/setTakenTours', ({ student, body }: Call<string>) => {
    student.takenTours = Number(body);
  });
  post('/api/student/setExpectedExam', (call: Call<string>) => {
    saveProfile(call.world, call.student, { expectedExam: String(call.body) });
    return own(call);
  });
  post('/api/student/setLanguage', ({ student, body }: Call<string>) => {
    if (body !== 'sv' && body !== 'en') throw badRequest('LANGUAGE');
    student.language = body;
    return { language: body };
  });
  post('/api/student/setStudentOnlyName', (call: Call<{ firstName: string; lastName: string }>) => {
    const { firstName, lastName } = call.body;
    saveProfile(call.world, call.student, { firstName, lastName });
    return own(call);
  });
  post(
    '/api/student/setRestrictedFields',
    ({ world, student, body }: Call<{ firstName: string; lastName: string; personOfficialId: string }>) => {
      if (!student.allowedToChangeRestrictedFields) throw forbidden();
      const { firstName, lastName, personOfficialId } = body;
      saveProfile(world, student, { firstName, lastName, info: { personOfficialId } });
    },
  );
  post('/api/student/v3/setStudent', (call: Call<ProfileJson>) => {
    saveProfile(call.world, call.student, fieldsOfJson(call.body));
    return own(call);
  });
  post('/api/student/v4/setStudentWithImage', async (call: Call) => {
    const form = await readForm(call);
    saveProfile(call.world, call.student, fieldsOfForm(form));
    const [picture] = form.files('profilePicture');
    if (picture) call.student.pictureUrl = await call.world.keepUpload(picture);
    return own(call);
  });

  post('/api/workExperience/createWorkExperience', ({ world, student, body }: Call<ExperienceForm>) => {
    const experience = experienceOf(world, world.nextId(), body);
    student.workExperiences.unshift(experience);
    return experience;
  });
  post('/api/workExperience/updateWorkExperience', ({ world, student, body }: Call<ExperienceForm>) => {
    const index = student.workExperiences.findIndex(({ id }) => id === Number(body.workExperienceId));
    if (index < 0) throw notFound();
    student.workExperiences[index] = experienceOf(world, student.workExperiences[index].id, body);
    return student.workExperiences[index];
  });
  remove('/api/workExperience/deleteWorkExperience', ({ student, body }: Call<ExperienceForm>) => {
    student.workExperiences = student.workExperiences.filter(({ id }) => id !== Number(body.workExperienceId));
  });
}
