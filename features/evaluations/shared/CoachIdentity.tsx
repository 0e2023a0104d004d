import type { ComponentProps } from 'react';

import { initialsOf } from '@/core/session/identity';
import { PersonIdentity } from '@/shell/uiKit';

/** The first letters of the first and the last name: many share the one between. */
export const coachInitials = (name: string): string => {
  const names = name.trim().split(/\s+/);
  return initialsOf([names[0], ...names.slice(1).slice(-1)].join(' ')) || '?';
};

export const CoachIdentity = ({
  name,
  ...identity
}: Omit<ComponentProps<typeof PersonIdentity>, 'initials'>) => (
  <PersonIdentity {...identity} name={name || '—'} initials={coachInitials(name)} />
);
