import { useTranslation } from '@/i18n/useTranslation';
import { configOf } from '@/shell/access';
import type { Path } from '@/shell/routes';
import { EmptyState } from '@/ui/state/EmptyState';

const ANYWHERE = { icon: 'lock', title: 'shell.noAccessTitle', hint: 'shell.noAccessHint' } as const;

/** Says that the user's role opens nothing here. */
export function NoAccess({ path }: { path: Path }) {
  const { t } = useTranslation();
  const { icon, title, hint } = { ...ANYWHERE, ...configOf(path).noAccess };
  return <EmptyState icon={icon} title={t(title)} hint={t(hint)} />;
}
