/*
 * Shows notifications in a recycling list in which headings are rows of their own. What grouped
 * returns mixes strings and notifications, and `typeof` tells them apart for the key, the
 * recycling type and the drawing, so a heading's cell isn't reused for a notification. Nearing the
 * end calls onNearEnd, while the footer comes from the caller.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { useState } from 'react';
import { ActivityIndicator, Pressable, useWindowDimensions, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

import { grouped } from './feedRows';
import type { FeedRow } from './feedRows';
import { NotificationRow } from './NotificationRow';
import type { Notification } from './records';

interface Props {
  notifications: readonly Notification[];
  onRead: (id: string) => void;
  /** The end comes near, and the next page should be there before it. */
  onNearEnd: () => void;
  footer: ReactElement | null;
}

export function InboxList({ notifications, onRead, onNearEnd, footer }: Props) {
  // The window's height is only a start, giving the list room to lay out rows before their height
  // is known. With rows 240 high in a window of 800, the height goes from 800 to 240.
  const { height: screen } = useWindowDimensions();
  // As high as its rows, where the panel has the room.
  const [height, setHeight] = useState(screen);
  // Kept from the first render, so grouping and ages don't drift apart as the list draws again.
  const [now] = useState(Date.now);
  return (
    <View style={[styles.list, { height }]}>
      <FlashList
        data={grouped(notifications, now)}
        keyExtractor={keyOf}
        getItemType={(row) => typeof row}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <Heading text={item} />
          ) : (
            <NotificationRow notification={item} now={now} onRead={onRead} />
          )
        }
        onContentSizeChange={(_width, rows) => setHeight(rows)}
        onEndReached={onNearEnd}
        onEndReachedThreshold={1.5}
        ListFooterComponent={footer}
      />
    </View>
  );
}

/**
 * A heading's text is its key, so the same heading mustn't occur twice. A row without an id goes
 * by its place, such as "row 4", and its key changes when rows are put in above it.
 */
const keyOf = (row: FeedRow, index: number) =>
  typeof row === 'string' ? row : row.noId ? `row ${index}` : row.id;

function Heading({ text }: { text: Extract<FeedRow, string> }) {
  const { t } = useTranslation();
  return (
    <Text
      accessibilityRole="header"
      size="micro"
      weight="extrabold"
      tracking={1.2}
      color={colors.mutedAlt}
      style={styles.heading}
    >
      {t(text).toUpperCase()}
    </Text>
  );
}

/**
 * While loading, the button is disabled, so a second press can't ask for the page again.
 */
interface MoreProps {
  loading: boolean;
  onPress: () => void;
}

/** Pages come by themselves; this is for the one that didn't. */
export function LoadMore({ loading, onPress }: MoreProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      onPress={onPress}
      disabled={loading}
      accessibilityRole="button"
      accessibilityLabel={t('inbox.loadMoreLabel')}
      aria-busy={loading}
      style={({ pressed }) => [styles.more, pressed && styles.pressed]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={colors.brandInk} />
      ) : (
        <Text size="small" weight="extrabold" color={colors.brandInk}>
          {t('inbox.loadMore')}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * The footer keeps at least 48 of height, with the spinner as with the words.
 */
const styles = themedStyleSheet(() => ({
  list: { flexShrink: 1 },
  heading: { paddingTop: 14, paddingBottom: 6, paddingHorizontal: 16 },
  more: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
}));
