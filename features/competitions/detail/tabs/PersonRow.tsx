import type { ReactNode } from 'react';

import { DashRow, PersonIdentity } from '@/shell/uiKit';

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
