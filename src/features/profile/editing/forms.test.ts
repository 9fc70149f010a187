/*
 * Checks the rules of the editing forms without rendering anything: values pass a schema first and
 * then the function that builds the request. Both `send` helpers return either the request or the
 * paths of the fields that were refused, so one table can hold both outcomes. Most cases start
 * from a valid record and change only what they are about. The identity number and the order of
 * boards are tested directly.
 */
import * as v from 'valibot';
import type { CurrentStudent } from '../types';
import { moveBoard } from './boardOrder';
import { type ExperienceForm, experienceDefaults, experienceSchema, toExperienceRequest } from './experienceForm';
import { identitySchema } from './identityForm';
import { type ProfileForm, profileDefaults, profileSchema, toProfileRequest } from './profileForm';

describe('the profile form', () => {
  // Has no sex, study pace or English title, so the first test sees what is sent in their place.
  const student: CurrentStudent = {
    email: 'asa@student.example',
    expectedExam: 'VT2027',
    pictureUrl: '/media/student/1.svg',
    primaryInstitution: { id: 3, institutionName: 'Högskolan i Halmstad' },
    zelProgram: { id: 7, titleSv: 'Juristprogrammet' },
    counties: [{ countyId: 14, countyName: 'Skåne' }],
  };
  // A change replaces whole fields of the defaults and is not merged into them. Refused fields
  // come back as paths joined by commas, so a result of just `phone` also shows that no other
  // field failed.
  const send = (change: Partial<ProfileForm> = {}, from = student, language = 'sv') => {
    const result = v.safeParse(profileSchema, { ...profileDefaults(from), ...change });
    return result.success
      ? toProfileRequest(result.output, language)
      : result.issues.map((issue) => v.getDotPath(issue)).join();
  };

  test('sends back what a record has, and neither the picture it came with nor what it lacks', () => {
    const request = send({}, student, 'en');
    expect(request).toMatchObject({
      sex: 'UNKNOWN',
      studyPacePercentage: null,
      primaryInstitution: { institutionId: 3 },
      zelProgram: { zelProgramId: 7 },
      // It has no English title.
      program: 'Juristprogrammet',
      counties: [{ countyId: 14 }],
    });
    // `toMatchObject` ignores additional keys, so what must be absent needs a check of its own.
    expect(request).not.toHaveProperty('image');
    // A student without a university still passes the schema, because the default is the list
    // [-1], which has one entry.
    expect(send({}, { email: student.email, expectedExam: 'VT2027' })).toMatchObject({
      primaryInstitution: { institutionId: -1 },
    });
  });

  const picture = { uri: 'file://1.jpg', name: '1.jpg', type: 'image/jpeg' };
  // Each row is a change and the part of the request that it must lead to. "5 0" gives 5 because
  // only the first run of digits is read. In "(070)", a non-breaking space and "123.45.67 ", every
  // run of brackets, dots and spaces becomes one space and the ends are trimmed, which leaves "070
  // 123 45 67".
  test.each<[Partial<ProfileForm>, unknown]>([
    [{ image: picture }, { image: picture }],
    [{ studyPacePercentage: '50' }, { studyPacePercentage: 50 }],
    [{ studyPacePercentage: '5 0' }, { studyPacePercentage: 5 }],
    [{ studyPacePercentage: '  ' }, { studyPacePercentage: null }],
    [{ phone: '+46 70-123 45 67' }, { phone: '+46 70-123 45 67' }],
    [{ phone: '+46 (0)70-123 45 67' }, { phone: '+46 70-123 45 67' }],
    [{ phone: '(070)\u00a0123.45.67 ' }, { phone: '070 123 45 67' }],
    [{ phone: '070/123\u201345' }, { phone: '070 123 45' }],
  ])('%j', (change, expected) => expect(send(change)).toMatchObject(expected as object));

  // The student's record does have a programme with the id 7, so this also shows that the id in
  // the form decides and not the one in the record.
  test('sends a programme that the service does not know by its name alone', () => {
    const request = send({ program: { id: -1, titleSv: 'Egen väg', titleEn: 'Egen väg' } });
    expect(request).toMatchObject({ program: 'Egen väg' });
    expect(request).not.toHaveProperty('zelProgram');
  });

  // Each row breaks one rule, and `toBe` wants exactly that one path.
  test.each<[Partial<ProfileForm>, string]>([
    [{ phone: '070-a' }, 'phone'],
    [{ email: 'asa@' }, 'email'],
    [{ expectedExam: [] }, 'expectedExam'],
    [{ addressPostCode: 'SE-1' }, 'addressPostCode'],
  ])('refuses %j', (change, field) => expect(send(change)).toBe(field));
});

// An `undefined` means that the number is refused. The other rows show that the hyphen and the
// space at the end are gone from what is sent, while a letter stays.
test.each([
  ['19990101-1234', '199901011234'],
  ['990101-1234 ', undefined],
  ['19990101-T123 ', '19990101T123'],
])('the identity number "%s" is sent as %s', (personOfficialId, sent) => {
  const result = v.safeParse(identitySchema, { firstName: 'Åsa', lastName: 'Ek', personOfficialId });
  expect(result.success ? result.output.personOfficialId : undefined).toBe(sent);
});

describe('the form of an experience', () => {
  // Made by `experienceDefaults`, so these cases also cover how a record is read. The start at
  // 09:30 is later in the day than the end at 00:00, which the first case relies on.
  const job: ExperienceForm = {
    ...experienceDefaults({
      id: 1,
      workExperienceRole: 'Barista',
      workExperienceType: 'WORK',
      workExperienceCompanyName: 'Kaffe AB',
      company: { companyId: 4 },
      workExperienceFrom: '2024-08-01 09:30:12',
      workExperienceTo: '2024-08-01 00:00:00',
      metadatas: [{ id: 400, metadataName: 'Ekonomi' }],
    }),
  };
  const send = (change: Partial<ExperienceForm> = {}) => {
    const result = v.safeParse(experienceSchema, { ...job, ...change });
    return result.success
      ? toExperienceRequest(result.output)
      : result.issues.map((issue) => v.getDotPath(issue)).join();
  };
  // The seconds are dropped on the way: 09:30:12 in the record is sent as 09:30:00.
  const sent = {
    workExperienceRole: 'Barista',
    description: '',
    metadatas: [{ metadataId: 400 }],
    workExperienceFrom: '2024-08-01 09:30:00',
  };
  const done = { ...sent, workExperienceTo: '2024-08-01 00:00:00' };

  // `toEqual` also fails on additional fields that have a value, so the rows prove what is left
  // out, such as `company` for a typed employer. A plain string as the expected value names the
  // refused field.
  test.each<[string, Partial<ExperienceForm>, unknown]>([
    ['one day is long enough', {}, { ...done, workExperienceType: 'WORK', company: { companyId: 4 } }],
    [
      'a typed employer goes by name',
      { employer: { id: -1, label: 'Mormors kiosk' } },
      { ...done, workExperienceType: 'WORK', workExperienceCompany: 'Mormors kiosk', personal: '' },
    ],
    ['only working life has an employer', { type: ['OTHER'] }, { ...done, workExperienceType: 'OTHER' }],
    [
      'what goes on has no end',
      { type: ['OTHER'], ongoing: true },
      { ...sent, workExperienceType: 'OTHER', onGoing: true, workExperienceTo: '' },
    ],
    ['no employer', { employer: { id: -1, label: ' ' } }, 'employer'],
    ['an end before the start', { to: new Date(2020, 1, 1) }, 'to'],
  ])('%s', (_, change, expected) => expect(send(change)).toEqual(expected));

  test('an entry without an end goes on, a new one does not', () => {
    // A missing end is not enough by itself: only an entry with an id counts as one that goes on.
    expect(experienceDefaults({ id: 1, workExperienceTo: null }).ongoing).toBe(true);
    expect(experienceDefaults().ongoing).toBe(false);
  });
});

// Board 3 moved by -1 changes places with 2. A step past either end leaves the order as it was.
test('a board moves by one place, and not beyond the ends', () => {
  expect(moveBoard([1, 2, 3], 3, -1)).toEqual([1, 3, 2]);
  expect(moveBoard([1, 2, 3], 1, -1)).toEqual([1, 2, 3]);
  expect(moveBoard([1, 2, 3], 3, 1)).toEqual([1, 2, 3]);
});
