import type { ComponentProps, ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';

type Props<Values extends FieldValues> = ComponentProps<typeof FormSwitchInput<Values>> & { children: ReactNode };

/** A switch with the fields that count only while it is on. */
export function SwitchedFields<Values extends FieldValues>({ children, ...input }: Props<Values>) {
  const isOn: boolean = useFieldValue(input.control, input.name);
  return (
    <>
      <FormSwitchInput darkMode {...input} />
      {isOn && children}
    </>
  );
}
