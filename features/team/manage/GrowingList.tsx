import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';

interface Props<Row> {
  rows: readonly Row[];
  /** How many are drawn at a time; the first of them fill a phone. */
  step: number;
  children: (row: Row, index: number) => ReactNode;
}

const PAUSE = 60;

/** Rows within a page that scrolls as a whole. A squad of hundreds grows piece by piece, so that no tap waits for it. */
export function GrowingList<Row>({ rows, step, children }: Props<Row>) {
  const [drawn, setDrawn] = useState(step);
  const isWhole = drawn >= rows.length;
  useEffect(() => {
    if (isWhole) return;
    const timer = setTimeout(() => setDrawn(drawn + step), PAUSE);
    return () => clearTimeout(timer);
  }, [isWhole, drawn, step]);
  return rows.slice(0, drawn).map(children);
}
