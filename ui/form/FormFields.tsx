import type { ReactNode } from 'react';
import { createContext } from 'react';
import { View } from 'react-native';

/** Whether what is typed would be lost, since the form is on its way to the club. */
export const FieldsHeld = createContext(false);

interface Props {
  held: boolean;
  children: ReactNode;
}

export const FormFields = ({ held, children }: Props) => (
  <FieldsHeld value={held}>
    <View pointerEvents={held ? 'none' : 'auto'}>{children}</View>
  </FieldsHeld>
);
