import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAuthStore } from '@/core/session/authStore';
import { useTranslation } from '@/i18n/useTranslation';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { isOffered } from '@/shell/access';
import { leave } from '@/shell/leaving';
import { colors, radius, themedStyleSheet, withAlpha } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { Icon } from '@/ui/base/Icon';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';

import { highlightedTab, tabsFor } from './tabs';
import type { TabItem } from './tabs';

interface Route {
  key: string;
  name: string;
}

interface Props {
  state: { routes: readonly Route[]; index: number };
  navigation: {
    emit: (event: { type: 'tabPress'; target: string; canPreventDefault: true }) => {
      defaultPrevented: boolean;
    };
    navigate: (name: string) => void;
  };
}

const GAP = 1;
// A little too far and back. It needs no script, which is busy with the new screen at that moment.
const SLIDE = {
  transitionProperty: 'transform',
  transitionDuration: 340,
  transitionTimingFunction: cubicBezier(0.3, 1.35, 0.55, 1),
} as const;

export function FloatingTabBar({ state, navigation }: Props) {
  const { bottom } = useSafeAreaInsets();
  const session = useAuthStore();
  const still = useReducedMotion();
  const current = state.routes[state.index]?.name ?? '';
  const tabs = tabsFor((path) => isOffered(session, path));
  const highlighted = highlightedTab(current, tabs);
  const place = Math.max(
    0,
    tabs.findIndex(({ route }) => route === highlighted),
  );
  const width = scale(tabs.length >= 5 ? 62 : 76);
  const offset = place * (width + GAP) * (isLayoutRTL() ? -1 : 1);

  const press = (name: string) => {
    const route = state.routes.find((one) => one.name === name);
    if (!route) return;
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (name !== current && !event.defaultPrevented) leave(() => navigation.navigate(name));
  };

  return (
    <View style={[styles.place, { bottom: bottom + scale(6) }]}>
      <View role="navigation" style={styles.bar}>
        <BlurView intensity={60} tint="dark" style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={[withAlpha(colors.navyLight, 0.9), withAlpha(colors.navy, 0.94)]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient
          colors={['transparent', withAlpha(colors.navyDeep, 0.6)]}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.edge} />
        <View style={styles.row}>
          <Animated.View
            style={[styles.pill, !still && SLIDE, { width, transform: [{ translateX: offset }] }]}
          />
          {tabs.map((tab) => (
            <Tab
              key={tab.route}
              tab={tab}
              width={width}
              selected={tab.route === highlighted}
              onPress={() => press(tab.route)}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

interface TabProps {
  tab: TabItem;
  width: number;
  selected: boolean;
  onPress: () => void;
}

function Tab({ tab, width, selected, onPress }: TabProps) {
  const { t } = useTranslation();
  const ink = selected ? colors.onBrand : colors.onBrandMuted;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={t(tab.label)}
      {...chosenState(selected)}
      style={({ pressed }) => [styles.tab, { width }, pressed && styles.pressed]}
    >
      <Icon name={tab.icon} size={scale(22)} color={ink} />
      <Text
        size="micro"
        weight={selected ? 'extrabold' : 'semibold'}
        color={ink}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
      >
        {t(tab.label)}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  place: { position: 'absolute', start: 0, end: 0, alignItems: 'center', pointerEvents: 'box-none' },
  bar: { overflow: 'hidden', padding: scale(6), borderRadius: radius.pill, ...shadows.nav },
  edge: {
    position: 'absolute',
    top: 0,
    start: scale(24),
    end: scale(24),
    height: 1,
    backgroundColor: palette.shimmer,
  },
  row: { flexDirection: 'row', gap: GAP },
  pill: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    borderWidth: 1,
    borderColor: palette.brandBorderStrong,
    borderRadius: radius.pill,
    backgroundColor: palette.brandFillStrong,
  },
  tab: { height: scale(50), alignItems: 'center', justifyContent: 'center', gap: 3, paddingHorizontal: 4 },
  pressed: { opacity: 0.9, transform: [{ scale: 0.92 }] },
}));
