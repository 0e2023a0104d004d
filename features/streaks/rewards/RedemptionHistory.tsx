import { View } from 'react-native';

import { useRedemptions } from '@/data/loyalty/hooks';
import type { Redemption } from '@/data/loyalty/rewards';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, Eyebrow, nextOf, NextPage, QueryBoundary } from '@/shell/uiKit';

import { StreakCard } from '../look/StreakCard';
import { RedemptionRow } from './RedemptionRow';

interface Props {
  busy: boolean;
  onCancel: (redemption: Redemption) => void;
}

export function RedemptionHistory({ busy, onCancel }: Props) {
  const { t } = useTranslation();
  const history = useRedemptions();
  const redemptions = history.data?.pages.flatMap(({ items }) => items) ?? [];
  const next = nextOf(history);
  const title = t('streaks.rewards.history');
  return (
    <View style={{ gap: 10 }}>
      <Eyebrow label={title} />
      <QueryBoundary
        query={history}
        loadingLabel={title}
        compact
        empty={
          redemptions.length === 0 && (
            <EmptyState
              compact
              icon="redeem"
              title={t('streaks.rewards.emptyTitle')}
              hint={t('streaks.rewards.emptyBody')}
            />
          )
        }
      >
        <StreakCard padding={0}>
          {redemptions.map((redemption, place) => (
            <RedemptionRow
              key={redemption.id}
              redemption={redemption}
              divided={place < redemptions.length - 1}
              busy={busy}
              onCancel={() => onCancel(redemption)}
            />
          ))}
        </StreakCard>
        {next && (
          <NextPage
            {...next}
            words={{
              label: t('streaks.rewards.loadMore'),
              accessibilityLabel: t('common.seeAll'),
              reading: t('common.loading'),
            }}
          />
        )}
      </QueryBoundary>
    </View>
  );
}
