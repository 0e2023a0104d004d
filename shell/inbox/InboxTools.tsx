import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { Icon } from '@/ui/base/Icon';
import { LiveText } from '@/ui/base/LiveText';
import { Text } from '@/ui/base/Text';

export type Filter = 'All' | 'Unread';
const NAMES = { All: 'common.all', Unread: 'inbox.unread' } as const;

interface Props {
  /** How many there are under each filter. */
  counts: Record<Filter, number>;
  filter: Filter;
  onFilter: (filter: Filter) => void;
  onMarkAll: () => void;
  marking: boolean;
}

export function InboxTools({ counts, filter, onFilter, onMarkAll, marking }: Props) {
  const { t } = useTranslation();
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
          <FilterChip
            key={name}
            name={t(NAMES[name])}
            count={counts[name]}
            chosen={name === filter}
            onPress={() => onFilter(name)}
          />
        ))}
      </View>
    </View>
  );
}

interface ChipProps {
  name: string;
  count: number;
  chosen: boolean;
  onPress: () => void;
}

function FilterChip({ name, count, chosen, onPress }: ChipProps) {
  return (
    <Pressable onPress={onPress} accessibilityRole="button" {...chosenState(chosen)} style={styles.touch}>
      <View style={[styles.chip, chosen && styles.chosen]}>
        <Text size="small" weight="extrabold" color={chosen ? colors.onBrand : colors.inkSoft}>
          {name}
        </Text>
        {count > 0 && (
          <View style={[styles.count, chosen && styles.chosenCount]}>
            <Text size="micro" weight="extrabold" color={chosen ? colors.onBrand : colors.muted}>
              {count}
            </Text>
          </View>
        )}
      </View>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  tools: { paddingHorizontal: 16, borderBottomWidth: 1, borderBottomColor: palette.border },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  markAll: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 },
  pressed: { opacity: 0.6 },
  chips: { flexDirection: 'row', gap: 8, marginTop: -4, marginBottom: 6 },
  touch: { minHeight: 44, justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minHeight: 34,
    paddingHorizontal: 14,
    borderRadius: radius.pill,
    backgroundColor: palette.segment,
  },
  chosen: { backgroundColor: palette.navy },
  count: {
    minWidth: 19,
    alignItems: 'center',
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  chosenCount: { backgroundColor: palette.brandFillStrong },
}));
