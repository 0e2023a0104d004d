import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';

interface Props<Row> {
  rows: readonly Row[];
  /** How many are drawn at a time; the first of them fill a phone. */
  step: number;
  /** What must not go, however late its turn would be. */
  keeps?: (row: Row) => boolean;
  children: (row: Row, index: number) => ReactNode;
}

const PAUSE = 60;

/** Rows within a page that scrolls as a whole. A squad of hundreds grows piece by piece, so that no tap waits for it. */
export function GrowingList<Row>({ rows, step, keeps, children }: Props<Row>) {
  const [drawn, setDrawn] = useState(step);
  const isWhole = drawn >= rows.length;
  useEffect(() => {
    if (isWhole) return;
    const timer = setTimeout(() => setDrawn(drawn + step), PAUSE);
    return () => clearTimeout(timer);
  }, [isWhole, drawn, step]);
  return rows.filter((row, place) => place < drawn || keeps?.(row)).map(children);
}
