import { useEffect } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { BrandLoader } from '@/ui/screen/BrandLoader';
import { QueryBoundary } from '@/ui/state/QueryBoundary';
import { DashedRing } from '@/ui/surface/DashedRing';

import type { useNotifications } from './hooks';
import { InboxList, LoadMore } from './InboxList';
import type { Filter } from './InboxTools';
import type { Notification } from './records';

interface Props {
  feed: ReturnType<typeof useNotifications>;
  notifications: readonly Notification[];
  unreadCount: number;
  filter: Filter;
  onRead: (id: string) => void;
}

export function InboxBody({ feed, notifications, unreadCount, filter, onRead }: Props) {
  const { t } = useTranslation();
  const unread = notifications.filter((one) => one.unread);
  const shown = filter === 'Unread' ? unread : notifications;
  const { hasNextPage, isFetchingNextPage, isLoadingError, fetchNextPage } = feed;
  const loadMore = () => void fetchNextPage();
  // Under "Unread" the rest of a long inbox is worth a look only while some are missing.
  const wantsMore = hasNextPage && (filter === 'All' || unread.length < unreadCount);

  // A list without rows never tells that its end is near.
  const looksFurther = wantsMore && shown.length === 0;
  useEffect(() => {
    if (looksFurther) void fetchNextPage();
  }, [looksFurther, notifications.length, fetchNextPage]);

  return (
    <View style={[styles.body, isLoadingError && styles.failed]}>
      <QueryBoundary
        query={feed}
        loadingLabel={t('kit.loading')}
        skeleton={<BrandLoader size={52} style={styles.loading} />}
        empty={shown.length === 0 && !wantsMore && <Nothing filter={filter} />}
        compact
      >
        <InboxList
          key={filter}
          notifications={shown}
          onRead={onRead}
          onNearEnd={() => wantsMore && !isFetchingNextPage && loadMore()}
          footer={hasNextPage ? <LoadMore loading={isFetchingNextPage} onPress={loadMore} /> : null}
        />
      </QueryBoundary>
    </View>
  );
}

const NOTHING = {
  All: ['inbox.none', 'inbox.noneHint'],
  Unread: ['inbox.noneUnread', 'inbox.noneUnreadHint'],
} as const;

function Nothing({ filter }: { filter: Filter }) {
  const { t } = useTranslation();
  const [title, line] = NOTHING[filter];
  return (
    <View style={styles.nothing}>
      <View style={styles.mark}>
        <DashedRing size={64} beads={13} opacity={0.55} />
        <Icon name="notifications_off" size={26} color={colors.mutedAlt} />
      </View>
      <Text align="center" weight="extrabold">
        {t(title)}
      </Text>
      <Text align="center" size="small" color={colors.muted}>
        {t(line)}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  body: { flexShrink: 1 },
  failed: { padding: 16 },
  loading: { paddingVertical: 44 },
  nothing: { alignItems: 'center', gap: 5, paddingVertical: 38, paddingHorizontal: 24 },
  mark: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center', marginBottom: 8 },
}));
