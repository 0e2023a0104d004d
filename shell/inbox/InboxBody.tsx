/*
 * Turns the inbox listing into the scrolling part of the panel. The rows are narrowed by the
 * filter, ordered by newFirst and handed to PagedList, whose callback puts a heading above a row
 * wherever a group begins. The filter sees only the rows loaded so far, so an empty result isn't
 * final until there is no next page; then Nothing takes the rows' place.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useAnnouncement } from '@/ui/base/useAnnouncement';
import type { Listing } from '@/ui/list/listing';
import { PagedList } from '@/ui/list/PagedList';
import { Scroller } from '@/ui/screen/Scroller';
import { DashedRing } from '@/ui/surface/DashedRing';

import { isNew, newFirst } from './feedRows';
import { useOpenInbox } from './hooks';
import type { Filter } from './InboxTools';
import { NotificationRow } from './NotificationRow';
import type { Notification } from './records';

interface Props {
  inbox: Listing<Notification>;
  unreadCount: number;
  filter: Filter;
  onRead: (id: string) => void;
}

export function InboxBody({ inbox, unreadCount, filter, onRead }: Props) {
  const { t } = useTranslation();
  useOpenInbox();
  // Read once when mounted, so that ordering, headings and ages all measure from the same moment
  // and no row changes group between renders.
  const [now] = useState(Date.now);
  const unread = inbox.rows.filter((one) => one.unread);
  // Headings are placed by comparing neighbours, so rows of one group must stand together here, or
  // their heading would come up twice.
  const rows = newFirst(filter === 'Unread' ? unread : inbox.rows, now);
  // With nothing unread there is nothing more to look for under "Unread".
  const next = rows.length > 0 || unreadCount > 0 ? inbox.next : undefined;
  return (
    <Scroller style={styles.body} contentContainerStyle={rows.length === 0 && styles.bare}>
      <PagedList
        compact
        gap={0}
        list={{ ...inbox, rows, next }}
        more={{ label: t('inbox.loadMore'), accessibilityLabel: t('inbox.loadMoreLabel') }}
        loadingLabel={t('kit.loading')}
        empty={!next && <Nothing filter={filter} />}
      >
        {(one, _place, before) => {
          // The first row has no neighbour before it and so gets a heading; rows that are new, new
          // and earlier get one above the first and one above the third.
          const isFresh = isNew(one, now);
          return (
            <>
              {(!before || isNew(before, now) !== isFresh) && (
                <Heading text={t(isFresh ? 'inbox.new' : 'inbox.earlier')} />
              )}
              <NotificationRow notification={one} now={now} onRead={onRead} />
            </>
          );
        }}
      </PagedList>
    </Scroller>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text
    accessibilityRole="header"
    size="micro"
    weight="extrabold"
    tracking={1.2}
    color={colors.muted}
    style={styles.heading}
  >
    {text.toUpperCase()}
  </Text>
);

/**
 * The title comes first and the hint second, as Nothing takes them apart by place. A filter added
 * to the type needs its pair here.
 */
const NOTHING = {
  All: ['inbox.none', 'inbox.noneHint'],
  Unread: ['inbox.noneUnread', 'inbox.noneUnreadHint'],
} as const;

function Nothing({ filter }: { filter: Filter }) {
  const { t } = useTranslation();
  const [title, line] = NOTHING[filter];
  useAnnouncement(t(title));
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

/**
 * The body doesn't grow but may shrink, so a short inbox keeps the card short and a long one
 * scrolls inside it.
 */
const styles = themedStyleSheet(() => ({
  body: { flexGrow: 0, flexShrink: 1 },
  bare: { padding: 16 },
  heading: { paddingTop: 14, paddingBottom: 6, paddingHorizontal: 16 },
  nothing: { alignItems: 'center', gap: 5, paddingVertical: 22, paddingHorizontal: 8 },
  mark: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center', marginBottom: 8 },
}));
