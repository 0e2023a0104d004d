/*
 * Draws the strip above the rows: the unread count, the button that marks all, and a chip for each
 * filter. It keeps no state: counts, filter and marking come from the owner, and presses go back
 * through onFilter and onMarkAll. The unread count decides both the wording and whether the button
 * is there.
 */
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { Icon } from '@/ui/base/Icon';
import { LiveText } from '@/ui/base/LiveText';
import { Text } from '@/ui/base/Text';
import { Chip } from '@/ui/surface/Chip';

/**
 * These values also serve as keys of the counts and of NAMES, so a new filter needs an entry in
 * both, and its own chip in the list below.
 */
export type Filter = 'All' | 'Unread';
const NAMES = { All: 'common.all', Unread: 'inbox.unread' } as const;

interface Props {
  /** How many there are under each filter. */
  counts: Record<Filter, number>;
  filter: Filter;
  onFilter: (filter: Filter) => void;
  onMarkAll: () => void;
  /**
   * True while the write is under way; it disables the button so that a second one can't be
   * started from here.
   */
  marking: boolean;
}

export function InboxTools({ counts, filter, onFilter, onMarkAll, marking }: Props) {
  const { t } = useTranslation();
  // At 0 the line says that all is read and the button goes. The chips get undefined in place of a
  // count of 0.
  const unread = counts.Unread;
  return (
    <View style={styles.tools}>
      <View style={styles.line}>
        <LiveText size="small" weight="bold" color={colors.muted}>
          {unread > 0 ? t('inbox.unreadCount', { count: unread }) : t('inbox.allRead')}
        </LiveText>
        {unread > 0 && (
          <Pressable
            onPress={onMarkAll}
            disabled={marking}
            accessibilityRole="button"
            accessibilityLabel={t('inbox.markAll')}
            aria-disabled={marking}
            style={({ pressed }) => [styles.markAll, pressed && styles.pressed]}
          >
            <Icon name="done_all" size={16} color={colors.brandInk} />
            <Text size="small" weight="extrabold" color={colors.brandInk}>
              {t('inbox.markAll')}
            </Text>
          </Pressable>
        )}
      </View>
      <View style={styles.chips}>
        {(['All', 'Unread'] as const).map((name) => (
          <Chip
            key={name}
            label={t(NAMES[name])}
            count={counts[name] || undefined}
            chosen={name === filter}
            onPress={() => onFilter(name)}
            {...chosenState(name === filter)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The line is at least 44 high, as is the button in it, so the chips stay put when the button
 * goes.
 */
const styles = themedStyleSheet((palette) => ({
  tools: { paddingHorizontal: 16, borderBottomWidth: 1, borderBottomColor: palette.border },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  markAll: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 },
  pressed: { opacity: 0.6 },
  chips: { flexDirection: 'row', gap: 8, marginBottom: 12 },
}));
