import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm, useFormState } from 'react-hook-form';
import { useAppSelector } from '#/core/hooks';
import type { MemberRecord } from '../types';
import {
  type MemberParameterValues,
  memberParameterDefaults,
  memberParameterSchema,
  type ParameterKey,
} from './memberParameterForm';

/** A form for what a club asks. It keeps what is written, whatever the store learns meanwhile. */
export function useMemberParameterForm(keys: ParameterKey[], record?: MemberRecord, checkedId?: string) {
  const student = useAppSelector(({ user }) => user.current);
  const form = useForm<MemberParameterValues>({
    resolver: valibotResolver(memberParameterSchema(keys)),
    mode: 'onChange',
    defaultValues: memberParameterDefaults(student, record, checkedId),
  });
  const { isDirty: isChanged } = useFormState(form);
  return { ...form, isChanged };
}
