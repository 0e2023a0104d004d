import type { useCertificates } from '@/data/certificates/hooks';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { FigureLine } from '@/shell/uiKit';

/** How many there are, and how many players have one. */
export function Head({ query: { data, isLoading } }: { query: ReturnType<typeof useCertificates> }) {
  const { t } = useTranslation();
  const [page] = data?.pages ?? [];
  const rate = !!page?.rate && t('rewards.certificates.rate', { value: page.rate });
  return (
    <FigureLine
      figures={[
        {
          label: inOneLine([t('rewards.certificates.total'), rate]),
          value: page && (page.total ?? 0),
          loading: isLoading,
        },
        { label: t('rewards.certificates.players'), value: page?.playersWithCerts, loading: isLoading },
      ]}
    />
  );
}
