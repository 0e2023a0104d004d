import { useRef } from 'react';
import type { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { useThemeStore } from '@/theme/appearance';
import { Icon } from '@/ui/base/Icon';

import { HeaderButton } from './HeaderButton';

const TURN = { duration: 260, easing: Easing.out(Easing.cubic) };

/** Switches between light and dark; the new appearance grows out of the button. */
export function ThemeToggle() {
  const { t } = useTranslation();
  const { appearance, toggle } = useThemeStore();
  const still = useReducedMotion();
  const button = useRef<View>(null);
  const turn = useSharedValue(0);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  const dark = appearance === 'dark';

  const press = () => {
    const place = button.current?.getBoundingClientRect();
    if (still || !place?.width) return toggle();
    turn.set(0);
    turn.set(withTiming(360, TURN));
    toggle({ x: place.x + place.width / 2, y: place.y + place.height / 2 });
  };

  return (
    <HeaderButton
      ref={button}
      accessibilityRole="switch"
      aria-checked={dark}
      label={t(dark ? 'kit.toLight' : 'kit.toDark')}
      onPress={press}
    >
      <Animated.View style={turning}>
        <Icon
          name={dark ? 'light_mode' : 'dark_mode'}
          size={20}
          color={dark ? colors.gold : colors.brandInk}
        />
      </Animated.View>
    </HeaderButton>
  );
}
