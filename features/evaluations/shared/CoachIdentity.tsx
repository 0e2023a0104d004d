import type { ComponentProps } from 'react';

import { outerInitials } from '@/core/session/identity';
import { PersonIdentity } from '@/shell/uiKit';

export const CoachIdentity = ({
  name,
  ...identity
}: Omit<ComponentProps<typeof PersonIdentity>, 'initials'>) => (
  <PersonIdentity {...identity} name={name || '—'} initials={outerInitials(name)} />
);
