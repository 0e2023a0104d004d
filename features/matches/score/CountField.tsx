import { FormTextInput } from '@/shell/uiKit';

interface Props {
  label: string;
  /** Shown while it is empty. */
  placeholder?: string;
  value: string;
  onChange: (value: string) => void;
  max: number;
}

/** A small count; a larger one isn't taken. */
export function CountField({ label, placeholder = '0', value, onChange, max }: Props) {
  return (
    <FormTextInput
      required={false}
      label={label}
      placeholder={placeholder}
      keyboardType="number-pad"
      value={value}
      // What is no number says so itself.
      onChangeText={(text) => !(Number(text) > max) && onChange(text)}
    />
  );
}
