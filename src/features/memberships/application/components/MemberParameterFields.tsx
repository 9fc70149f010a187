import type { Control } from 'react-hook-form';
import type { MemberParameterValues, ParameterKey } from '../memberParameterForm';
import { MemberParameterField } from './MemberParameterField';

interface Props {
  keys: ParameterKey[];
  control: Control<MemberParameterValues>;
}

/** Everybody sees under which name they apply, whether the club asks for it or not. */
export const MemberParameterFields = ({ keys, control }: Props) =>
  [...new Set<ParameterKey>(['FIRST_NAME', 'LAST_NAME', ...keys])].map((key) => (
    <MemberParameterField key={key} parameter={key} control={control} />
  ));
