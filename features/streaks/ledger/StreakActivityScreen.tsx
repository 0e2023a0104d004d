import { View } from 'react-native';

import { ACTIVITY_PAGE_SIZE, useActivityLedger } from '@/data/loyalty/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { BusySection, EmptyState, Pager, pagesOf, useListView, usePager } from '@/shell/uiKit';

import { PageHead } from '../look/PageHead';
import { StreakPage } from '../StreakPage';
import { StreakActivityList } from './StreakActivityList';

/** Every change of the member's points, a page at a time. */
export function StreakActivityScreen() {
  const { t } = useTranslation();
  const view = useListView({});
  const ledger = useActivityLedger(view.page + 1);
  const { items = [], total = 0 } = ledger.data ?? {};
  const pageCount = ledger.data && pagesOf(total, ACTIVITY_PAGE_SIZE);
  const pager = usePager(view, pageCount ? Math.min(view.page, pageCount - 1) : view.page, pageCount);
  const title = t('streaks.activity.title');
  return (
    <StreakPage title={title} query={ledger} below={pager.pageCount > 1 && <Pager {...pager} />}>
      {items.length === 0 ? (
        <EmptyState
          icon="history"
          title={t('streaks.activity.emptyTitle')}
          hint={t('streaks.activity.emptyBody')}
        />
      ) : (
        <View style={{ gap: 13 }}>
          <PageHead title={title} hint={t('streaks.activity.count', { count: total })} />
          <BusySection busy={ledger.isPlaceholderData} label={t('common.loading')}>
            <StreakActivityList activity={items} showBalance />
          </BusySection>
        </View>
      )}
    </StreakPage>
  );
}
