import { useTranslation } from '@/i18n/useTranslation';
import { configOf } from '@/shell/access';
import type { Path } from '@/shell/routes';

import { NoAccess } from './NoAccess';
import Page from './Page';
import { ScreenTitle } from './ScreenTitle';

/** Stands in place of a screen that the user may not open. */
export function ClosedScreen({ path }: { path: Path }) {
  const { t } = useTranslation();
  return (
    <Page title={t(configOf(path).title)} back>
      <ScreenTitle path={path} />
      <NoAccess path={path} />
    </Page>
  );
}
