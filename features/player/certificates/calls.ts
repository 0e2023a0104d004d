import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { asRecord, unwrap } from '@/core/server/readers';
import { toCertificateDetail } from '@/data/certificates/records';
import type { CertificateDetail } from '@/data/certificates/records';

export async function getPlayerCertificateDetail(id: string): Promise<CertificateDetail> {
  const answer = unwrap(await apiClient(path`/stakeholders_dashboard/player-certificate-detail/${id}/`));
  return toCertificateDetail(asRecord(asRecord(answer)?.certificate) ?? answer, id);
}
