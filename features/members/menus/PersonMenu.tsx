import type { ComponentProps } from 'react';

import { ActionMenu } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

interface Props extends Pick<
  ComponentProps<typeof ActionMenu>,
  'status' | 'subtitle' | 'subtitleIcon' | 'destructive'
> {
  person: { name: string; avatarUrl: string } | null;
  /** What isn't possible is false. */
  actions: (SheetAction | false)[];
  onClose: () => void;
}

/** What can be done with somebody of a register; open while there is somebody. */
export function PersonMenu({ person, actions, ...menu }: Props) {
  return (
    <ActionMenu
      {...menu}
      visible={person !== null}
      title={person?.name ?? ''}
      avatar={person ? { name: person.name, uri: person.avatarUrl } : undefined}
      actions={actions.filter((action) => action !== false)}
    />
  );
}
