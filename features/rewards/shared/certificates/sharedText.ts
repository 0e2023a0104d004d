import type { CertificateDetail } from '@/data/certificates/records';
import type { Translate } from '@/i18n/translator';
import { longDate } from '@/i18n/writtenDate';

export const kindOf = ({ certificateType, category }: CertificateDetail, t: Translate): string =>
  certificateType || category || t('certificate.achievement');

/** A certificate in words, for a message. */
export function sharedText(certificate: CertificateDetail, t: Translate): string {
  const { athlete, sport, category, dateAwarded, description } = certificate;
  return [
    t('certificate.shareTitle', { type: kindOf(certificate, t).trim() }),
    t('certificate.shareAwardedTo', { name: athlete }),
    sport && t('certificate.shareSport', { value: sport }),
    category && t('certificate.shareCategory', { value: category }),
    dateAwarded && t('certificate.shareDate', { value: longDate(dateAwarded) }),
    description && `\n${description}`,
  ]
    .filter(Boolean)
    .join('\n');
}
