import { valibotResolver } from '@hookform/resolvers/valibot';
import * as v from 'valibot';
import { useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { useRecordForm } from '#/core/useRecordForm';

/** Marks the picture that the account already has: it is not uploaded again. */
export const ACCOUNT_PICTURE = 'DEFAULT';

/** Keyboards that fill in a name leave a space after it. */
const text = v.pipe(v.string(), v.trim(), v.minLength(1));

const schema = v.object({
  image: v.object({ uri: v.pipe(v.string(), v.trim(), v.minLength(1)), name: v.string(), type: v.string() }),
  firstName: text,
  lastName: text,
  expectedExam: v.pipe(v.array(v.string()), v.minLength(1)),
  university: v.pipe(v.array(v.number()), v.minLength(1)),
  program: v.pipe(
    v.object({
      id: v.optional(v.number()),
      titleSv: v.nullish(v.string()),
      titleEn: v.nullish(v.string()),
    }),
    v.check(({ id }) => id !== undefined),
  ),
});

export type StudentForm = v.InferOutput<typeof schema>;

/**
 * What a new student tells about themselves, starting from what is known already: who comes back to this step finds
 * what they said before, also where the app was closed before it heard that it was saved.
 */
export function useStudentForm(onSubmit: (form: StudentForm) => void) {
  const student = useAppSelector((state) => state.user.current);
  const { instance, baseInfo } = useAppSelector((state) => state.authentication);
  const expectedExam = baseInfo?.expectedExam || student.expectedExam;
  const institutionId = baseInfo?.institutionId || student.primaryInstitution?.id;
  const program = baseInfo?.zelProgramId
    ? { id: baseInfo.zelProgramId, titleSv: baseInfo.program, titleEn: baseInfo.program }
    : student.zelProgram;
  return useRecordForm<StudentForm>({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    record: student,
    getDefaults: () => ({
      image: { uri: student.pictureUrl ?? '', name: '', type: ACCOUNT_PICTURE },
      firstName: student.firstName || instance?.firstName || '',
      lastName: student.lastName || instance?.lastName || '',
      expectedExam: expectedExam ? [expectedExam] : [],
      university: institutionId ? [institutionId] : [],
      program: program ?? {},
    }),
    // A programme belongs to its university.
    rules: { switches: { university: 'program' }, choices: ['university', 'expectedExam'] },
    onSubmit,
    onFailed: tellFailure,
  });
}
