import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { Text } from '@/ui/base/Text';
import { useScreenInView } from '@/core/screenInView';
import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';

import { LoaderMark } from './LoaderMark';

interface Props {
  size?: number;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Waiting, with the club's crest inside two turning arcs. */
export function BrandLoader({ size = 72, label, style }: Props) {
  const { t } = useTranslation();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label || t('kit.loading')}
      style={[styles.loader, style]}
    >
      <LoaderMark size={size} outer={useTurning(1500, 360)} inner={useTurning(2100, -360)} />
      {label ? (
        <Text align="center" weight="bold" size="small" color={colors.muted}>
          {label}
        </Text>
      ) : null}
    </View>
  );
}

function useTurning(duration: number, degrees: number) {
  const angle = useSharedValue(0);
  const inView = useScreenInView();
  useEffect(() => {
    if (!inView) return;
    angle.set(withRepeat(withTiming(degrees, { duration, easing: Easing.linear }), -1));
    return () => angle.set(0);
  }, [angle, degrees, duration, inView]);
  return useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', gap: 8 },
});
