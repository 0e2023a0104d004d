import type { ComponentProps } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, ListTools, PagedList, useMatches } from '@/shell/uiKit';
import type { DrawRow } from '@/shell/uiKit';

import { useWorkflows } from '../hooks';
import type { Workflow } from '../records/workflow';
import { categoryName } from './looks';

interface Props {
  title: string;
  action?: ComponentProps<typeof ListTools>['action'];
  search: string;
  onSearch: (search: string) => void;
  keeps?: (workflow: Workflow) => boolean;
  /** What is said where there is none at all. */
  none: string;
  children: DrawRow<Workflow>;
}

/** The club's templates, found by name, category and description. */
export function TemplateList({ title, action, search, onSearch, keeps = () => true, none, children }: Props) {
  const { t } = useTranslation();
  const list = useWorkflows();
  const rows = useMatches(
    list.rows.filter(keeps),
    search,
    ({ name, category, description }) => `${name}\n${categoryName(category, t)}\n${description}`,
  );
  return (
    <>
      <ListTools
        search={{ placeholder: t('workflows.searchWorkflows'), value: search, onChange: onSearch }}
        action={action}
      />
      <PagedList
        list={{ ...list, rows, total: list.next ? undefined : list.total && rows.length }}
        title={title}
        loadingLabel={t('workflows.loadingWorkflows')}
        errorTitle={t('workflows.loadWorkflowsError')}
        empty={
          <EmptyState icon="account_tree" title={search.trim() ? t('workflows.noWorkflowsMatch') : none} />
        }
      >
        {children}
      </PagedList>
    </>
  );
}
