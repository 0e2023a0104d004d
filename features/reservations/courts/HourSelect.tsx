import type { ComponentProps } from 'react';

import { formatTime12 } from '@/core/dates/timeValues';
import { ChoiceSelect } from '@/shell/uiKit';

import { HOURS } from './courtFields';

type Props = Omit<ComponentProps<typeof ChoiceSelect<string>>, 'choices' | 'storedName'>;

/** A whole hour of the day. */
export const HourSelect = (field: Props) => (
  <ChoiceSelect
    {...field}
    choices={HOURS.map((hour) => ({ id: hour, name: formatTime12(hour) }))}
    storedName={formatTime12(field.value)}
  />
);
