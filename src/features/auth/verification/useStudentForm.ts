import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { useAppSelector } from '#/core/hooks';

/** Marks the picture that the account already has: it is not uploaded again. */
export const ACCOUNT_PICTURE = 'DEFAULT';

const text = v.pipe(v.string(), v.minLength(1));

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

/** What a new student tells about themselves, starting from what the sign-in has told already. */
export function useStudentForm() {
  const pictureUrl = useAppSelector((state) => state.user.current.pictureUrl);
  const { instance, baseInfo } = useAppSelector((state) => state.authentication);
  return useForm<StudentForm>({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    defaultValues: {
      image: { uri: pictureUrl ?? '', name: '', type: ACCOUNT_PICTURE },
      firstName: instance?.firstName ?? '',
      lastName: instance?.lastName ?? '',
      // Who comes back to this step finds what they said before.
      expectedExam: baseInfo?.expectedExam ? [baseInfo.expectedExam] : [],
      university: baseInfo?.institutionId ? [baseInfo.institutionId] : [],
      program: baseInfo?.zelProgramId
        ? { id: baseInfo.zelProgramId, titleSv: baseInfo.program, titleEn: baseInfo.program }
        : {},
    },
  });
}
