import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { useAppSelector } from '#/core/hooks';

/** Marks the picture that the account already has: it is not uploaded again. */
export const ACCOUNT_PICTURE = 'DEFAULT';

const schema = z.object({
  image: z.object({ uri: z.string().trim().min(1), name: z.string(), type: z.string() }),
  firstName: z.string().min(1),
  lastName: z.string().min(1),
  expectedExam: z.array(z.string()).min(1),
  university: z.array(z.number()).min(1),
  program: z
    .object({ id: z.number().optional(), titleSv: z.string().nullish(), titleEn: z.string().nullish() })
    .refine(({ id }) => id !== undefined),
});

export type StudentForm = z.infer<typeof schema>;

/** What a new student tells about themselves, starting from what the sign-in has told already. */
export function useStudentForm() {
  const pictureUrl = useAppSelector((state) => state.user.current.pictureUrl);
  const instance = useAppSelector((state) => state.authentication.instance);
  return useForm<StudentForm>({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: {
      image: { uri: pictureUrl ?? '', name: '', type: ACCOUNT_PICTURE },
      firstName: instance?.firstName ?? '',
      lastName: instance?.lastName ?? '',
      expectedExam: [],
      university: [],
      program: {},
    },
  });
}
