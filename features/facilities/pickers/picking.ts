import type { CartRequest } from '../calls';
import type { FacilityAvailability } from '../records/availability';
import type { FacilityService } from '../records/catalogue';

export interface PickerProps {
  service: FacilityService;
  availability: FacilityAvailability;
  /** How many go along. */
  quantity: number;
  busy: boolean;
  /** The unit alone: day, person and number are the screen's. */
  onPick: (unit: Partial<CartRequest>) => void;
}

export const DAY_PARTS = ['morning', 'afternoon', 'evening'] as const;
export type DayPart = (typeof DAY_PARTS)[number];

export function dayPartOf(time: string): DayPart {
  const hour = parseInt(time.slice(0, 2), 10) || 0;
  if (hour < 12) return 'morning';
  return hour < 17 ? 'afternoon' : 'evening';
}

/** The price that all parts of a court share, or none. */
export function sharedPrice(parts: readonly { price: string }[]): string {
  const [first = { price: '' }] = parts;
  return parts.every(({ price }) => price === first.price) ? first.price : '';
}
