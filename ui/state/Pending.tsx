import type { ReactNode } from 'react';

import { Skeleton } from './Skeleton';
import type { SkeletonProps } from './Skeleton';

interface Props extends SkeletonProps {
  when: boolean;
  children?: ReactNode;
}

/** A skeleton in the place of a single value that is still coming. */
export function Pending({ when, children, ...skeleton }: Props) {
  return when ? <Skeleton {...skeleton} /> : children;
}
