import type { ReactNode } from 'react';

import { PersonIdentity } from '@/shell/uiKit';
import { DashRow } from '@/ui/dashboard/DashRow';

interface Props {
  name: string;
  meta?: string;
  photoUrl?: string | null;
  /** Before the photo. */
  leading?: ReactNode;
  /** At the end: what can be done. */
  children?: ReactNode;
}

export function PersonRow({ name, meta, photoUrl, leading, children }: Props) {
  return (
    <DashRow>
      {leading}
      <PersonIdentity compact size={38} name={name} meta={meta} avatarUrl={photoUrl} />
      {children}
    </DashRow>
  );
}
