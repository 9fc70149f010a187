import { campuses, characteristics, createCourses, hobbies, metadata, programs } from './lists';
import type { Student } from './students';

const FIRST =
  'Åsa Märta Örjan Linnéa Björn Signe Åke Göran Elsa Hugo Alva Måns Ebba Nils Saga Viggo Tuva Malte Freja Sixten'.split(
    ' ',
  );
const LAST = 'Sjöberg Åkerlund Öberg Lindström Bergqvist Hägg Nordin Ström Wallin Ekdahl'.split(' ');

const pick = <Item>(items: Item[], start: number, count: number) =>
  Array.from({ length: count }, (_, index) => items[(start + index * 3) % items.length]);

const withoutMarks = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toLowerCase();

export function newStudent(id: number, email: string, provider = 'email'): Student {
  return {
    id,
    email,
    firstName: '',
    lastName: '',
    pictureUrl: '',
    language: 'sv',
    provider,
    studentStatus: 'NONE',
    hasSetHobbies: false,
    hasSetExpectedExam: false,
    program: '',
    hobbyIds: [],
    characteristicIds: [],
    courses: [],
    workExperiences: [],
    takenTours: 0,
    info: {},
    visitorStudentIds: [],
    hasChangedRestrictedFields: false,
    allowedToChangeRestrictedFields: false,
  };
}

/** Forty students with all that a profile can show. */
export function createPeople(): Student[] {
  const courses = createCourses();
  return Array.from({ length: 40 }, (_, index) => {
    const id = index + 1;
    const firstName = FIRST[index % FIRST.length];
    const lastName = LAST[(index * 7 + Math.floor(index / FIRST.length)) % LAST.length];
    const institution = campuses[index % campuses.length];
    const program = programs.filter(({ institutionId }) => institutionId === institution.id)[index % 8];
    return {
      ...newStudent(id, `${withoutMarks(firstName)}.${withoutMarks(lastName)}@student.example`),
      firstName,
      lastName,
      pictureUrl: `/media/student/${id}.svg`,
      studentStatus: id === 40 ? 'NO_DATA' : id % 9 === 0 ? 'YOUNG_PROFESSIONAL' : 'ACTIVE',
      hasSetHobbies: true,
      allowedToChangeRestrictedFields: id === 2,
      hasSetExpectedExam: true,
      expectedExam: `${index % 2 ? 'HT' : 'VT'}${2027 + (index % 4)}`,
      program: program.titleSv,
      zelProgramId: program.id,
      institutionId: institution.id,
      hobbyIds: pick(hobbies, index, 1 + ((index + 2) % 4)).map((hobby) => hobby.hobbyId),
      characteristicIds: pick(characteristics, index, (index + 3) % 5).map((characteristic) => characteristic.id),
      // Everybody has taken the last one but one.
      courses: [...pick(courses.slice(0, -2), index, 4), courses[courses.length - 2]].map((course, place) => ({
        studentCourseId: id * 100 + place,
        important: place === 0,
        visible: true,
        courseId: course.id,
      })),
      workExperiences:
        index % 3 === 0
          ? [
              {
                id: id * 10,
                workExperienceId: id * 10,
                workExperienceRole: 'Projektledare',
                workExperienceType: 'WORK',
                workExperienceCompanyName: 'Norrsken Konsult AB',
                company: { companyId: 1, companyName: 'Norrsken Konsult AB' },
                pictureUrl: '/media/company/1.svg',
                description: 'Ansvarig för ett projekt om hållbara resor.',
                workExperienceFrom: '2024-08-01 00:00:00',
                workExperienceTo: null,
                onGoing: true,
                metadatas: pick(metadata, index, 2),
              },
            ]
          : [],
      info: { phone: '', counties: [], employmentTypes: ['EXTRA'], companySizes: ['M'], companySearchable: true },
      visitorStudentIds: [((id + 4) % 40) + 1, ((id + 11) % 40) + 1],
    };
  });
}
