import { PillTextInput, type PillTextInputProps } from './PillTextInput';

interface Props extends Omit<PillTextInputProps, 'onChange'> {
  value: string;
  onChange: (text: string) => void;
}

export function EmailInput({ onChange, ...input }: Props) {
  return (
    <PillTextInput
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      textContentType="emailAddress"
      {...input}
      onChangeText={onChange}
    />
  );
}
