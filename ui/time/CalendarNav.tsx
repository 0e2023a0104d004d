import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { LiveText } from '@/ui/base/LiveText';

interface CalendarNavProps {
  label: string;
  choosingYear: boolean;
  onToggle: () => void;
  onStep: (delta: -1 | 1) => void;
}

export function CalendarNav({ label, choosingYear, onToggle, onStep }: CalendarNavProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <IconButton
        icon="chevron_left"
        iconSize={24}
        label={t(choosingYear ? 'dates.prevYears' : 'dates.prevMonth')}
        onPress={() => onStep(-1)}
      />
      <Pressable
        onPress={onToggle}
        accessibilityRole="button"
        accessibilityLabel={`${label}. ${t(choosingYear ? 'dates.chooseMonth' : 'dates.chooseYear')}`}
        aria-expanded={choosingYear}
        style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
      >
        <LiveText size="title" weight="extrabold">
          {label}
        </LiveText>
        <Icon name={choosingYear ? 'expand_less' : 'expand_more'} size={18} color={colors.accentInk} />
      </Pressable>
      <IconButton
        icon="chevron_right"
        iconSize={24}
        label={t(choosingYear ? 'dates.nextYears' : 'dates.nextMonth')}
        onPress={() => onStep(1)}
      />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, paddingTop: 8 },
  toggle: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    borderRadius: radius.md,
  },
  pressed: { opacity: 0.6 },
}));
