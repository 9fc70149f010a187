import { type Call, forbidden, page, Refusal, readForm } from '../http';
import type { Router } from '../router';
import { characteristics, counties, courses, hobbies, institutions, metadata, programs } from '../world/lists';
import type { Student } from '../world/types';
import type { World } from '../world/world';

interface Ids {
  studentId: number;
}

interface PortalCourses {
  antagningInstitutions?: { institution?: string; courses: { courseName?: string; important?: boolean }[] }[];
}

const isSet = (id: unknown) => Number(id) > 0;

/** The fields of the profile form that the service keeps as they come. */
const PLAIN_FIELDS = [
  'phone',
  'addressStreet',
  'addressPostCode',
  'addressCity',
  'studyPacePercentage',
  'studyPlace',
  'sex',
] as const;

export function studentRoutes({ open, get, post, delete: remove }: Router, getWorld: () => World) {
  const own = (student: Student) => getWorld().full(student, student);

  get('/api/characteristic/getAll', () => characteristics);
  open('GET', '/api/hobby/getAll', () => hobbies);
  get('/api/metadata/getAll', () => metadata);
  get('/api/county/getAll', () => counties);

  get('/api/search/zelProgram', ({ query }) => {
    const text = (query.q ?? '').toLowerCase();
    const found = programs
      .filter(({ titleSv, titleEn }) => `${titleSv} ${titleEn}`.toLowerCase().includes(text))
      .filter(({ institutionId }) => !isSet(query.institutionId) || institutionId === Number(query.institutionId))
      .map((program) => ({ ...program, institution: institutions.find(({ id }) => id === program.institutionId) }));
    return page(found, query);
  });

  get('/api/test/mentions/get', ({ student, query }) => {
    const text = (query.q ?? '').toLowerCase();
    return getWorld()
      .students.filter(
        ({ id, firstName, lastName }) => id !== student.id && `${firstName} ${lastName}`.toLowerCase().includes(text),
      )
      .slice(0, 8)
      .map(({ id, firstName, lastName, pictureUrl }) => ({
        id,
        name: `${firstName} ${lastName}`,
        type: 'user',
        pictureUrl,
      }));
  });

  // Reading

  get('/api/student/current', ({ student }) => own(student));
  get('/api/student/current/minimal', ({ student: { id, studentStatus } }) => ({ id, studentId: id, studentStatus }));
  get('/api/student/getRelatedStudents', ({ student, query }) =>
    page(getWorld().smalls(student, getWorld().relatedIds(student)), query),
  );
  get('/api/student/:id(^\\d+$)', ({ student, params }) => {
    const visited = getWorld().student(params.id);
    if (visited.id !== student.id) visited.visitorIds = [...new Set([student.id, ...visited.visitorIds])].slice(0, 12);
    return getWorld().full(student, visited);
  });
  get('/api/student/:id/getApprovedBuddies', ({ student, params, query }) => {
    const id = params.id === 'current' ? student.id : Number(params.id);
    const list = getWorld()
      .buddyIds(id)
      .map((friend) => ({ friend: getWorld().small(student, friend), requester: getWorld().small(student, id) }));
    return page(list, query);
  });
  get('/api/student/:id/getCharacteristicGivers', ({ student, params, query }) => {
    const ids = getWorld()
      .givers(Number(params.id))
      .map(({ giverId }) => giverId);
    return page(getWorld().smalls(student, ids), query);
  });

  // Buddies and traits

  post('/api/student/becomeBuddy', ({ student, body }: Call<Ids>) => {
    if (student.studentStatus === 'NOT_VERIFIED') throw forbidden();
    const other = getWorld().student(body.studentId);
    if (other.id === student.id || getWorld().friendship(student.id, other.id)) throw new Refusal(409, 'EXISTS');
    getWorld().friendships.unshift({ requesterId: student.id, friendId: other.id, approved: false });
  });
  post('/api/student/approveBuddy', ({ student, body }: Call<Ids>) => {
    const friendship = getWorld().friendship(student.id, Number(body.studentId));
    if (friendship?.friendId !== student.id) throw new Refusal(404, 'NOT_FOUND');
    friendship.approved = true;
  });
  remove('/api/student/deleteBuddy', ({ student, body }: Call<Ids>) => {
    const world = getWorld();
    const friendship = world.friendship(student.id, Number(body.studentId));
    world.friendships = world.friendships.filter((entry) => entry !== friendship);
  });
  post('/api/student/setCharacteristics', ({ student, body }: Call<{ characteristicId: number }[]>) => {
    student.characteristicIds = body.map(({ characteristicId }) => characteristicId).slice(0, 4);
    return own(student);
  });
  post(
    '/api/student/addGivenCharacteristics',
    ({ student, body }: Call<{ toStudent: Ids; characteristics: { characteristicId: number }[] }>) => {
      const receiver = getWorld().student(body.toStudent.studentId);
      if (getWorld().relation(student, receiver.id) !== 'BUDDY') throw forbidden();
      getWorld().givenTraits.unshift({
        giverId: student.id,
        receiverId: receiver.id,
        characteristicIds: body.characteristics.map(({ characteristicId }) => characteristicId),
      });
      return getWorld().full(student, receiver);
    },
  );

  // The own record

  post('/api/student/setHobbies', ({ student, body }: Call<{ hobbyId: number }[]>) => {
    const ids = body.map(({ hobbyId }) => hobbyId);
    if (ids.length < 1 || ids.length > 4) throw new Refusal(400, 'HOBBIES');
    student.hobbyIds = ids;
    student.hasSetHobbies = true;
    return hobbies.filter(({ hobbyId }) => ids.includes(hobbyId));
  });
  post('/api/student/setTakenTours', ({ student, body }: Call<string>) => {
    student.takenTours = Number(body);
  });
  post('/api/student/setExpectedExam', ({ student, body }: Call<string>) => {
    student.expectedExam = body;
    student.hasSetExpectedExam = true;
    return own(student);
  });
  post('/api/student/setLanguage', ({ student, body }: Call<string>) => {
    student.language = body;
    return { language: body };
  });
  post('/api/student/setStudentOnlyName', ({ student, body }: Call<Pick<Student, 'firstName' | 'lastName'>>) => {
    student.firstName = body.firstName;
    student.lastName = body.lastName;
    return own(student);
  });
  post('/api/student/setRestrictedFields', ({ student, body }: Call<Student & { personOfficialId: string }>) => {
    if (!student.allowedToChangeRestrictedFields) throw forbidden();
    student.firstName = body.firstName;
    student.lastName = body.lastName;
    student.info.personOfficialId = body.personOfficialId;
  });

  function setBaseInfo(student: Student, { expectedExam, program, institutionId, zelProgramId }: Partial<Student>) {
    if (expectedExam) {
      student.expectedExam = expectedExam;
      student.hasSetExpectedExam = true;
    }
    if (program) student.program = program;
    if (isSet(institutionId)) student.institutionId = Number(institutionId);
    if (isSet(zelProgramId)) student.zelProgramId = Number(zelProgramId);
  }

  post('/api/student/v3/setStudent', ({ student, body }: Call<Record<string, never>>) => {
    const { primaryInstitution, zelProgram, countyIds = [], companySizes, employmentTypes, companySearchable } = body;
    setBaseInfo(student, {
      expectedExam: body.expectedExam,
      program: body.program,
      institutionId: (primaryInstitution as { institutionId?: number } | undefined)?.institutionId,
      zelProgramId: (zelProgram as { zelProgramId?: number } | undefined)?.zelProgramId,
    });
    if (body.email) student.email = body.email;
    const ids = (countyIds as { countyId: number }[]).map(({ countyId }) => countyId);
    const given = { companySizes, employmentTypes, companySearchable };
    Object.assign(student.info, Object.fromEntries(PLAIN_FIELDS.map((field) => [field, body[field]])), given, {
      counties: counties.filter(({ countyId }) => ids.includes(countyId)),
    });
    return own(student);
  });

  post('/api/student/v4/setStudentWithImage', async (call: Call) => {
    const { student } = call;
    const form = await readForm(call);
    const [picture] = form.files('profilePicture');
    if (picture) {
      student.pictureUrl = getWorld().keepUpload(picture.type, Buffer.from(await picture.arrayBuffer()));
    }
    student.firstName = form.text('firstName') || student.firstName;
    student.lastName = form.text('lastName') || student.lastName;
    setBaseInfo(student, {
      expectedExam: form.text('expectedExam'),
      program: form.text('programText') || form.text('program'),
      institutionId: Number(form.text('primaryInstitutionId')),
      zelProgramId: Number(form.text('zelProgramId')),
    });
    for (const field of PLAIN_FIELDS) student.info[field] = form.text(field) || student.info[field];
    if (form.text('countyIds')) {
      const ids = form.text('countyIds').split(',').map(Number);
      student.info.counties = counties.filter(({ countyId }) => ids.includes(countyId));
    }
    return own(student);
  });

  // Proving student status

  function addCourses(student: Student, { antagningInstitutions = [] }: PortalCourses) {
    const given = antagningInstitutions.flatMap((institution) => institution.courses);
    student.courses = given.map(({ courseName, important = false }, index) => {
      let course = courses.find(({ titleSv }) => titleSv === courseName);
      if (!course) {
        const id = getWorld().nextId();
        course = { id, courseId: id, titleSv: courseName ?? '', titleEn: courseName ?? '' };
        courses.push(course);
      }
      return { studentCourseId: student.id * 1000 + index, important, visible: true, courseId: course.id };
    });
    student.studentStatus = 'ACTIVE';
  }

  post('/api/student/courses', ({ student, body }: Call<PortalCourses & Partial<Student>>) => {
    setBaseInfo(student, body);
    addCourses(student, body);
    return own(student);
  });
  post('/api/student/v4/parseAntagning', ({ student, body }: Call<Partial<Student> & { html: string }>) => {
    setBaseInfo(student, body);
    const names = [...body.html.matchAll(/scope="row">([^<]+)</g)].map(([, courseName]) => ({ courseName }));
    addCourses(student, { antagningInstitutions: [{ courses: names }] });
    return own(student);
  });
  post('/api/zelClub/becomeMemberActivationCode', ({ student, body }: Call<{ activationCode: string }>) => {
    const { activationCodes } = getWorld();
    const code = String(body.activationCode).toUpperCase();
    if (!activationCodes.has(code)) return { status: 'WRONG_CODE' };
    if (activationCodes.get(code)) return { status: 'ALREADY_USED' };
    activationCodes.set(code, true);
    student.studentStatus = 'ACTIVE';
    return { status: 'ACTIVATED' };
  });

  post('/api/course/updateStudentCourses', ({ student, body }: Call<Student['courses']>) => {
    for (const change of [body].flat()) {
      const course = student.courses.find(({ studentCourseId }) => studentCourseId === change.studentCourseId);
      if (course) Object.assign(course, { important: change.important, visible: change.visible });
    }
    return own(student);
  });

  // The portfolio

  post('/api/workExperience/createWorkExperience', ({ student, body }: Call) => {
    const experience = { ...body, id: getWorld().nextId() };
    student.workExperiences.unshift(experience);
    return experience;
  });
  post('/api/workExperience/updateWorkExperience', ({ student, body }: Call<{ workExperienceId: number }>) => {
    const experience = student.workExperiences.find(({ id }) => id === body.workExperienceId);
    if (!experience) throw new Refusal(404, 'NOT_FOUND');
    return Object.assign(experience, body);
  });
  remove('/api/workExperience/deleteWorkExperience', ({ student, body }: Call<{ workExperienceId: number }>) => {
    student.workExperiences = student.workExperiences.filter(({ id }) => id !== Number(body.workExperienceId));
  });
}
