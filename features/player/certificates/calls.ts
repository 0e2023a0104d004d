import { apiClient } from '@/core/api';
import { path } from '@/core/path';
import { asRecord, unwrap } from '@/core/readers';
import { toCertificateDetail } from '@/data/certificates/records';
import type { CertificateDetail } from '@/data/certificates/records';

export async function getPlayerCertificate(id: string): Promise<CertificateDetail> {
  const answer = unwrap(await apiClient(path`/stakeholders_dashboard/player-certificate-detail/${id}/`));
  return toCertificateDetail(asRecord(asRecord(answer)?.certificate) ?? answer, id);
}
