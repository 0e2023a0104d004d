import { Pressable } from 'react-native';

import { SwitchPicture } from '@/shell/uiKit';

interface Props {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

export const RuleSwitch = ({ label, value, onChange }: Props) => (
  <Pressable
    onPress={() => onChange(!value)}
    accessibilityRole="switch"
    accessibilityLabel={label}
    aria-checked={value}
    style={{ minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' }}
  >
    <SwitchPicture value={value} />
  </Pressable>
);
