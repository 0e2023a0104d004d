import { useState } from 'react';

/** Which branches of a tree the user has opened. */
export function useOpenBranches(first: () => Iterable<number> = () => []) {
  const [open, setOpen] = useState<ReadonlySet<number>>(() => new Set(first()));
  const onToggleOpen = (id: number) =>
    setOpen((before) => {
      const next = new Set(before);
      if (!next.delete(id)) next.add(id);
      return next;
    });
  return { open, onToggleOpen };
}
