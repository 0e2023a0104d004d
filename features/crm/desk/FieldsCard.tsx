import type { ReactNode } from 'react';

import { Card } from '@/shell/uiKit';

/** Filters that are fields, among rows of chips. The first label brings its own room above it. */
export const FieldsCard = ({ children }: { children: ReactNode }) => (
  <Card padding={14} style={{ gap: 10, paddingTop: 0 }}>
    {children}
  </Card>
);
