import type { ReactNode } from 'react';

import { CRM_MODULES } from '@/core/access/featureKeys';
import type { Keys } from '@/core/server/readers';
import { useTranslation } from '@/i18n/useTranslation';
import { ModuleHero, Page } from '@/shell/uiKit';

import type { DeskList } from './useDeskList';

type DeskName = (typeof CRM_MODULES)[number]['key'] extends `crm-${infer Name}` ? Name : never;

export interface Figure {
  label: string;
  /** The names that the server may have for it. */
  names: Keys;
}

interface Props {
  /** Finds its texts and its icon. */
  name: DeskName;
  /** The list that the figures tell of. */
  list: Pick<DeskList<unknown>, 'figure' | 'total' | 'query'>;
  /** The names of the first figure, the total; the list's own stands in for it. */
  total: Keys;
  figures: readonly Figure[];
  children: ReactNode;
}

/**
 * The page of a desk, with its figures at a glance. Below them stands a `DeskRows` for each of its lists:
 * `members/MembersDesk` shows how.
 */
export function Desk({ name, list, total, figures, children }: Props) {
  const { t } = useTranslation();
  const stat = (label: string, names: Keys, fallback?: number) => ({
    key: label,
    label,
    value: list.figure(names, fallback),
    loading: list.query.isLoading && list.total === undefined,
  });
  return (
    <Page back title={t(`crm.modules.crm-${name}.title`)} withFloatingNav={false}>
      <ModuleHero
        icon={CRM_MODULES.find(({ key }) => key === `crm-${name}`)?.icon}
        eyebrow={t('crm.eyebrow')}
        title={t(`crm.${name}.heroTitle`)}
        subtitle={t(`crm.${name}.heroSubtitle`)}
        stats={[
          stat(t('common.total'), total, list.total),
          ...figures.map(({ label, names }) => stat(label, names)),
        ]}
      />
      {children}
    </Page>
  );
}
