import { useTranslation } from '@/i18n/useTranslation';
import { lineOf } from '@/shell/access';
import type { Path } from '@/shell/routes';
import { EmptyState } from '@/ui/state/EmptyState';

import Page from './Page';
import { ScreenTitle } from './ScreenTitle';

const ANYWHERE = { icon: 'lock', title: 'shell.noAccessTitle', hint: 'shell.noAccessHint' } as const;

/** Says that the user's role opens nothing here. */
export function NoAccess({ path }: { path: Path }) {
  const { t } = useTranslation();
  const { icon, title, hint } = { ...ANYWHERE, ...lineOf(path).noAccess };
  return <EmptyState icon={icon} title={t(title)} hint={t(hint)} />;
}

/** In place of a screen that the user may not open. */
export function ClosedScreen({ path }: { path: Path }) {
  const { t } = useTranslation();
  return (
    <Page title={t(lineOf(path).title)} back>
      <ScreenTitle path={path} />
      <NoAccess path={path} />
    </Page>
  );
}
