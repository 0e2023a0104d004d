import type { ReactNode } from 'react';
import { createContext } from 'react';
import { View } from 'react-native';

import { FormReport } from './unfinished';
import type { Report } from './unfinished';

/** Whether what is typed would be lost, since the form is on its way to the club. */
export const FieldsHeld = createContext(false);

interface Props {
  /** Hears what is still to be entered. */
  report: Report;
  held: boolean;
  children: ReactNode;
}

export const FormFields = ({ report, held, children }: Props) => (
  <FormReport value={report}>
    <FieldsHeld value={held}>
      <View pointerEvents={held ? 'none' : 'auto'}>{children}</View>
    </FieldsHeld>
  </FormReport>
);
