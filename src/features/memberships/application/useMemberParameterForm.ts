import { valibotResolver } from '@hookform/resolvers/valibot';
import { useAppSelector } from '#/core/hooks';
import { useForm } from '#/core/useForm';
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
  return useForm<MemberParameterValues>({
    resolver: valibotResolver(memberParameterSchema(keys)),
    mode: 'onChange',
    defaultValues: memberParameterDefaults(student, record, checkedId),
  });
}
