import type { QueryKey } from '@tanstack/react-query';

import { whileOpen } from '@/core/server/whileOpen';

import { useSessionQuery } from './hooks';

/**
 * A record that is open, as the club has it now: once a colleague has dealt with it, its list may not have it any more. It is
 * kept as a list of one, so that what its user does to it shows at once, as in the others.
 *
 * @param list What the keys of all its lists begin with.
 * @param id Empty while none is open.
 */
export function useOpenRecord<Row>(list: QueryKey, id: string, read: (id: string) => Promise<Row>) {
  const query = useSessionQuery({
    queryKey: [...list, 'opened', id],
    queryFn: async () => [await read(id)],
    // Opened again, it shows what its list does until it is read.
    gcTime: 0,
    refetchInterval: whileOpen,
    enabled: id !== '',
  });
  return { ...query, data: query.data?.[0] };
}
