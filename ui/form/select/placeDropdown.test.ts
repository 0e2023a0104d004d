/*
 * Checks where a dropdown goes: above or below its field within the visible height, and how far it
 * reaches across the screen.
 */
import { placeDropdown, placeSideways } from './placeDropdown';

const screen = { top: 0, bottom: 800 };
/**
 * As wide as a screen of 390 allows with 16 left free on each side.
 */
const field = (y: number) => ({ x: 16, y, width: 358, height: 40 });

// A list starts 6 from its field and ends 8 from the edge of what is visible: a field at 400 ends
// at 440, so the list runs from 446 to 792. Upward from 580 it runs from 8 to 574. With hardly any
// room it keeps a height of 150 and covers the field.
test.each([
  ['much room below', 400, screen, { upward: false, top: 446, height: 346 }],
  ['room for a full list below', 800 - 40 - 232, screen, { upward: false, top: 574, height: 218 }],
  ['more room above', 580, screen, { upward: true, top: 8, height: 566 }],
  ['a keyboard below', 300, { top: 50, bottom: 464 }, { upward: true, top: 58, height: 236 }],
  ['little room on both sides', 150, { top: 0, bottom: 370 }, { upward: false, top: 196, height: 166 }],
  ['hardly any room: over the field', 110, { top: 0, bottom: 260 }, { upward: false, top: 102, height: 150 }],
  ['a field under the keyboard', 600, { top: 0, bottom: 460 }, { upward: true, top: 8, height: 444 }],
])('%s', (_name, y, visible, place) => {
  expect(placeDropdown(field(y), visible)).toEqual(place);
});

// Anything narrower than 200 is widened to that. A chip at 320 would then run off the screen, so
// its list moves back to 182 and ends at 382, 8 from the edge. In Arabic the start is counted from
// the right: 390 - 282 - 90 = 18.
test.each([
  ['a field', { x: 16, width: 358 }, false, { start: 16, width: 358 }],
  ['a chip', { x: 18, width: 90 }, false, { start: 18, width: 200 }],
  ['the second of two fields', { x: 200, width: 154 }, false, { start: 154, width: 200 }],
  ['a chip at the end of its row', { x: 320, width: 90 }, false, { start: 182, width: 200 }],
  ['a chip in Arabic', { x: 282, width: 90 }, true, { start: 18, width: 200 }],
])('%s has options wide enough to read, on the screen', (_name, anchor, isRTL, place) => {
  expect(placeSideways({ ...field(0), ...anchor }, 390, isRTL)).toEqual(place);
});
