import type { CalendarTabProps } from '../tabs';

export function CalendarTab(_props: CalendarTabProps) {
  return null;
}
