import { lazy } from 'react';
import type { ReactNode } from 'react';

import { fittingParams } from '../params';
import type { Path } from '../routes';

const NoRecord = lazy(async () => ({ default: (await import('./NoRecord')).NoRecord }));

interface Props {
  path: Path;
  /** What its address says. */
  params?: object;
  children: ReactNode;
}

/** A screen that shows one record would wait for ever, or stay blank, without its id. */
export const WithRecord = ({ path, params = {}, children }: Props) =>
  fittingParams(path, params).id === '' ? <NoRecord path={path} /> : children;
