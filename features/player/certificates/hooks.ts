import { pickArray, pickString } from '@/core/server/readers';
import { CERTIFICATES_KEY } from '@/data/certificates/hooks';
import { useSessionQuery } from '@/data/shared/hooks';
import { rowId } from '@/data/shared/rows';

import { useReport } from '../reports';
import { getPlayerCertificateDetail } from './calls';

const toCertificates = (answer: unknown) =>
  pickArray(answer, ['certificates', 'results', 'data']).map((row, position) => ({
    ...rowId(row, ['id', 'certificate_id', 'pk'], position),
    type: pickString(row, ['certificate_type_name', 'type']),
    category: pickString(row, ['category_name', 'category']),
    description: pickString(row, ['achievement_description', 'description']),
    date: pickString(row, ['date_certified', 'created_at']),
  }));

export type PlayerCertificate = ReturnType<typeof toCertificates>[number];

export const usePlayerCertificates = (playerId: string) =>
  useReport('certificates', playerId, toCertificates, { under: CERTIFICATES_KEY });

/** Empty text while none is open. */
export function usePlayerCertificateDetail(id: string) {
  return useSessionQuery({
    queryKey: ['player-certificate-detail', id],
    queryFn: () => getPlayerCertificateDetail(id),
    enabled: id !== '',
  });
}
