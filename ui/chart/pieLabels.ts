import { onCircle, wedgesOf } from './geometry';
import { shareText } from './PieChart';
import type { PieSlice } from './PieChart';

export interface PieLabel {
  slice: PieSlice;
  lines: string[];
  /** Of its first line. It lies above the pie's square, below 0, where there are more labels than fit beside it. */
  top: number;
  /** From the middle of the pie to the label's beginning. */
  aside: number;
  toTheRight: boolean;
}

/** The height of an Arabic line, which is the taller one. */
const LINE = 15;
/** The usual width of a letter. */
const LETTER = 5.8;

interface Room {
  /** Of the square that the pie stands in. */
  size: number;
  /** How far from the middle a label begins. */
  around: number;
  /** From the middle to the end of the card. */
  width: number;
}

/** A label at each slice. Those of narrow neighbours make room for each other. */
export function pieLabels(data: PieSlice[], { size, around, width }: Room): PieLabel[] {
  const centre = size / 2;
  const asideAt = (y: number) => Math.sqrt(Math.max(0, around ** 2 - (y - centre) ** 2));
  const wanted = wedgesOf(data).map(({ slice, start, sweep }) => {
    const { x, y } = onCircle(centre, around, start + sweep / 2);
    return { slice, text: `${slice.label}: ${shareText(sweep)}`, toTheRight: x >= centre, wish: y, y };
  });
  return [true, false].flatMap((side) => {
    let column = wanted.filter(({ toTheRight }) => toTheRight === side).sort((a, b) => a.wish - b.wish);
    const broken = () =>
      column.map((label) => ({ ...label, lines: inLines(label.text, (width - asideAt(label.y)) / LETTER) }));
    // Nearer to the middle of the side a line is shorter, and its label may need another one.
    column = apart(broken(), size);
    return apart(broken(), size).map(({ slice, lines, y, toTheRight }) => ({
      slice,
      lines,
      top: y - heightOf({ lines }) / 2,
      aside: asideAt(y),
      toTheRight,
    }));
  });
}

/** Breaks between words where a line would leave the card; nowhere else. */
function inLines(text: string, length: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)}\u00A0${word}`;
    if (lines.length > 0 && longer.length <= length) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

interface Placed {
  wish: number;
  y: number;
  lines: string[];
}

const heightOf = ({ lines }: Pick<Placed, 'lines'>) => lines.length * LINE;

/** From top to bottom, each as near to its wish as the others let it. */
function apart<Label extends Placed>(column: Label[], size: number): Label[] {
  const groups: ReturnType<typeof groupOf<Label>>[] = [];
  for (const label of column) {
    let group = groupOf([label], size);
    for (let above = groups.at(-1); above && above.top + above.height > group.top; above = groups.at(-1)) {
      groups.pop();
      group = groupOf([...above.labels, ...group.labels], size);
    }
    groups.push(group);
  }
  return groups.flatMap(({ labels, top }) => {
    let bottom = top;
    return labels.map((label) => {
      bottom += heightOf(label);
      return { ...label, y: bottom - heightOf(label) / 2 };
    });
  });
}

/** Labels that touch each other, where they are nearest to their wishes on the whole. */
function groupOf<Label extends Placed>(labels: Label[], size: number) {
  let [height, tops] = [0, 0];
  for (const label of labels) {
    tops += label.wish - heightOf(label) / 2 - height;
    height += heightOf(label);
  }
  const lowest = size - height;
  const top = lowest < 0 ? lowest / 2 : Math.min(Math.max(tops / labels.length, 0), lowest);
  return { labels, height, top };
}
