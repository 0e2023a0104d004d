import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, PagedList, PrimaryAction, SearchBar, SectionHead, useMatches } from '@/shell/uiKit';
import type { DrawRow } from '@/shell/uiKit';

import { useWorkflows } from '../hooks';
import type { Workflow } from '../records/workflow';
import { categoryName } from './looks';

interface Props {
  title: string;
  subtitle: string;
  /** For those who add templates: what is done with one shows on the list as a whole. */
  action?: { label: string; onPress: () => void };
  search: string;
  onSearch: (search: string) => void;
  keeps?: (workflow: Workflow) => boolean;
  /** What is said where there is none at all. */
  none: string;
  children: DrawRow<Workflow>;
}

/** The club's templates, found by name, category and description. */
export function TemplateList({
  title,
  subtitle,
  action,
  search,
  onSearch,
  keeps = () => true,
  none,
  children,
}: Props) {
  const { t } = useTranslation();
  const list = useWorkflows();
  const rows = useMatches(
    list.rows.filter(keeps),
    search,
    ({ name, category, description }) => `${name}\n${categoryName(category, t)}\n${description}`,
  );
  return (
    <>
      <SectionHead title={title} subtitle={subtitle} />
      {action && <PrimaryAction icon="add" {...action} />}
      <SearchBar placeholder={t('workflows.searchWorkflows')} value={search} onChangeText={onSearch} />
      <PagedList
        list={{ ...list, rows }}
        cover={action && { label: t('workflows.updating'), changes: true }}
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
