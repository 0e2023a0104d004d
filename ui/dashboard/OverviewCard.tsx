/*
 * Joins a dashboard card to the query that fills it. Answer decides between content, failure and
 * loading, OverviewCard puts that inside a pressable card, and ListCard adds rows with a preview
 * and a note for an empty list. Because the choice is made inside the card, its title stays in
 * place whatever the query does.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { FailureLine } from '@/ui/state/FailureLine';
import { Skeleton } from '@/ui/state/Skeleton';
import { SkeletonList } from '@/ui/state/SkeletonList';

import { PressableCard } from './PressableCard';
import type { PressableCardProps } from './PressableCard';
import { DASHBOARD_PREVIEW_COUNT, ViewMoreList } from './ViewMoreList';

/**
 * Names only the three fields that are needed, so any query object with these will do.
 */
interface AnswerProps<Data> {
  query: { data: Data | undefined; error: unknown; refetch: () => unknown };
  /** The height of a drawing that is to come; without it a list is. */
  height?: number;
  children: (data: Data) => ReactNode;
}

/** What a card has read. It fails alone, and keeps its last answer when a refresh fails. */
export function Answer<Data>({ query: { data, error, refetch }, height, children }: AnswerProps<Data>) {
  const { t } = useTranslation();
  // Data comes first, so an error beside older data does not replace it. Only undefined means no
  // answer yet; null, 0 or an empty list goes to children.
  if (data !== undefined) return children(data);
  if (error) return <FailureLine error={error} onRetry={refetch} />;
  const label = t('common.loading');
  // A height of 0 counts as none and gives the list too.
  if (!height) return <SkeletonList rows={DASHBOARD_PREVIEW_COUNT} label={label} />;
  return <Skeleton height={height} rounded={radius.lg} label={label} />;
}

type Card<Data> = Omit<PressableCardProps, 'children'> & AnswerProps<Data>;

/**
 * What is left in `card` belongs to PressableCard.
 */
export function OverviewCard<Data>({ query, height, children, ...card }: Card<Data>) {
  return (
    <PressableCard {...card}>
      <View style={styles.body}>
        <Answer query={query} height={height}>
          {children}
        </Answer>
      </View>
    </PressableCard>
  );
}

/**
 * Leaves out height, so a list card loads with the skeleton of a list.
 */
interface ListCardProps<Row> extends Omit<Card<Row[]>, 'children' | 'height'> {
  /** Stands in for the rows when there are none. */
  empty: ReactNode;
  /** How many rows show before the others are asked for. */
  previewCount?: number;
  children: (row: Row, index: number) => ReactNode;
}

/**
 * The function below runs only once there is an answer, so the empty note cannot appear while the
 * rows are loading or after a first read that failed.
 */
export function ListCard<Row>({ empty, previewCount, children, ...card }: ListCardProps<Row>) {
  return (
    <OverviewCard {...card}>
      {(rows) =>
        rows.length > 0 ? (
          <ViewMoreList
            items={rows}
            renderItem={children}
            previewCount={previewCount}
            listStyle={styles.rows}
          />
        ) : (
          <View style={styles.empty}>{empty}</View>
        )
      }
    </OverviewCard>
  );
}

/**
 * Plain muted text, which fits the `empty` slot of a ListCard.
 */
export function EmptyNote({ children }: { children: string }) {
  return (
    <Text size="small" color={colors.muted}>
      {children}
    </Text>
  );
}

const styles = themedStyleSheet(() => ({
  body: { marginTop: scale(12) },
  rows: { gap: scale(8) },
  empty: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
}));
