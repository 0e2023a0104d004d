import { FormTextInput } from '@/shell/uiKit';

interface Props {
  label: string;
  value: string;
  onChange: (value: string) => void;
  max: number;
}

/** A small count; a larger one isn't taken. */
export function CountField({ label, value, onChange, max }: Props) {
  return (
    <FormTextInput
      required={false}
      label={label}
      placeholder="0"
      keyboardType="number-pad"
      value={value}
      // What is no number says so itself.
      onChangeText={(text) => !(Number(text) > max) && onChange(text)}
    />
  );
}
