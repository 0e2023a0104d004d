import { FormTextInput } from '@/shell/uiKit';

interface Props {
  label: string;
  /** What many enter here. */
  usual?: string;
  hint?: string;
  value: string;
  onChange: (text: string) => void;
}

/** A whole number of minutes, weeks or sessions. */
export const AmountField = ({ usual, onChange, ...field }: Props) => (
  <FormTextInput {...field} keyboardType="number-pad" placeholder={usual} onChangeText={onChange} />
);
