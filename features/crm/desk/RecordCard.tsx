import type { ReactNode } from 'react';
import { View } from 'react-native';

import { MetaLine, PrimaryAction, RowCard, Text, TonePill } from '@/shell/uiKit';
import type { IconName, Tone } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Fact {
  icon: IconName;
  text: string;
  color?: string;
}

interface Props {
  /** Stands before the title: a face, or a sign of its kind. */
  mark: ReactNode;
  title: string;
  /** Under the title. */
  detail?: string;
  /** Under the title: what to know of it before anything else. */
  standing?: Fact;
  status: { label: string; tone: Tone };
  /** Those without a text aren't shown. */
  facts: readonly Fact[];
  onPress?: () => void;
  /** What a tap does, for who hears it. */
  hint?: string;
  /** Under the facts: figures. */
  children?: ReactNode;
  /** What is done with it most often, by a button of its own. */
  action?: { icon: IconName; label: string; onPress: () => void };
}

/** How every desk shows one of its records. */
export function RecordCard({
  mark,
  title,
  detail,
  standing,
  status,
  facts,
  onPress,
  hint,
  children,
  action,
}: Props) {
  const known = facts.filter(({ text }) => text !== '');
  return (
    <RowCard
      onPress={onPress}
      accessibilityHint={hint}
      footer={
        action && (
          <PrimaryAction
            tone="ghost"
            {...action}
            accessibilityLabel={[action.label, title, detail ?? standing?.text].filter(Boolean).join(' · ')}
          />
        )
      }
    >
      <View style={styles.head}>
        {mark}
        <View style={styles.words}>
          <Text weight="extrabold" numberOfLines={3}>
            {title || '—'}
          </Text>
          {detail ? (
            <Text size="small" color={colors.muted} numberOfLines={2}>
              {detail}
            </Text>
          ) : null}
          {standing?.text ? <MetaLine {...standing} /> : null}
        </View>
        <View style={styles.status}>
          <TonePill dot {...status} />
        </View>
      </View>
      {known.length > 0 && (
        <View style={styles.facts}>
          {known.map((fact) => (
            <MetaLine key={fact.icon} {...fact} />
          ))}
        </View>
      )}
      {children}
    </RowCard>
  );
}

const styles = themedStyleSheet((palette) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  words: { flex: 1, gap: 2 },
  // A status in the club's own words leaves room for the title.
  status: { maxWidth: '45%' },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 16,
    rowGap: 6,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
}));
