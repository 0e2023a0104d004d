import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { NoteLine, SectionHead } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';

interface Props {
  icon: IconName;
  title: string;
  /** Of what it lists; with none it says so. */
  count?: number;
  /** What can be done about it, at the end of its title. */
  action?: ReactNode;
  empty?: ReactNode;
  /** Narrows what is listed, and stays when nothing is left. */
  filter?: ReactNode;
  children?: ReactNode;
}

/** One part of a tab, under its title. */
export function Section({ icon, title, count, action, empty, filter, children }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <SectionHead icon={icon} title={title} count={count}>
        {action}
      </SectionHead>
      {filter}
      {count === 0 ? (empty ?? <NoteLine icon="inbox">{t('athletes.tab.sectionEmpty')}</NoteLine>) : children}
    </>
  );
}
