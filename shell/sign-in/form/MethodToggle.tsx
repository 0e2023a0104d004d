/*
 * Shows an email tab and a phone tab and reports which one was tapped. It holds no selection of
 * its own: value decides which tab is drawn in gold, and onChange hands the tapped key to the
 * parent. Nothing changes on screen until the parent passes a new value.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { radius, withAlpha } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { tabState } from '@/ui/base/tabState';
import { Text } from '@/ui/base/Text';

import { authTheme } from '../look/authTheme';
import { ShortGoldFill } from './gold';

export type Method = 'email' | 'phone';

/**
 * The literal types let each key serve as a Method and as the end of a translation key, as in
 * 'auth.email'. The order here is the order on screen.
 */
const TABS = [
  { key: 'email', icon: 'mail' },
  { key: 'phone', icon: 'call' },
] as const;

interface Props {
  value: Method;
  onChange: (method: Method) => void;
}

export function MethodToggle({ value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <View accessibilityRole="tablist" style={styles.track}>
      {TABS.map(({ key, icon }) => {
        // With value 'phone' the second tab gets the fill, the shadow and the dark-on-gold colour
        // role. A tap on the tab already selected still calls onChange.
        const selected = key === value;
        const label = t(`auth.${key}`);
        const color = selected ? authTheme.onGold : authTheme.textSecondary;
        return (
          <Pressable
            key={key}
            onPress={() => onChange(key)}
            {...tabState(selected)}
            accessibilityLabel={t('form.signInWith', { method: label.toLowerCase() })}
            style={[styles.tab, selected && styles.selected]}
          >
            {selected && <ShortGoldFill style={styles.fill} />}
            <Icon name={icon} size={18} color={color} />
            <Text family="body" weight="bold" size="small" color={color}>
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The fill is laid over the whole tab as its first child, so icon and text paint above it. It
 * repeats the tab's radius because the tab itself doesn't clip.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    gap: 4,
    padding: 4,
    borderWidth: 1,
    borderColor: authTheme.trackBorder,
    borderRadius: radius.lg,
    backgroundColor: authTheme.trackBg,
  },
  tab: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: radius.md,
  },
  selected: { boxShadow: `0px 3px 10px ${withAlpha(authTheme.gold, 0.35)}` },
  fill: { ...StyleSheet.absoluteFill, borderRadius: radius.md },
});
