import { useTranslation } from '@/i18n/useTranslation';
import { configOf } from '@/shell/access';
import { hasTabs } from '@/shell/routes';
import type { Path } from '@/shell/routes';
import { EmptyState } from '@/ui/state/EmptyState';

import Page from './Page';

const ANY = { icon: 'error_outline', title: 'shell.noRecordTitle', hint: 'shell.noRecordHint' } as const;

/** Stands in place of a record's screen whose address names no record. */
export function NoRecord({ path }: { path: Path }) {
  const { t } = useTranslation();
  const config = configOf(path);
  const { icon, title, hint } = { ...ANY, ...config.noRecord };
  return (
    <Page title={t(config.title)} back withFloatingNav={hasTabs(path)}>
      <EmptyState icon={icon} title={t(title)} hint={t(hint)} />
    </Page>
  );
}
