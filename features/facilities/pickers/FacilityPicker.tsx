import { CourtPicker } from './CourtPicker';
import { DeparturePicker } from './DeparturePicker';
import { LockerPicker } from './LockerPicker';
import type { PickerProps } from './picking';
import { SeatPicker } from './SeatPicker';
import { SlotPicker } from './SlotPicker';

const PICKERS = {
  court: CourtPicker,
  slot: SlotPicker,
  locker: LockerPicker,
  seat: SeatPicker,
  date: DeparturePicker,
};

/** What a service offers on a day, in the form that suits it. */
export function FacilityPicker(props: PickerProps) {
  const Picker = PICKERS[props.availability.mode];
  return <Picker {...props} />;
}
