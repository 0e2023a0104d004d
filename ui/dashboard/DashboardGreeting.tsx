/*
 * Shows the weekday and date above a greeting that suits the hour, with the first name when there
 * is one. All three texts come from one instant, the start of the current hour, so they cannot
 * disagree with each other.
 */
import { useSyncExternalStore } from 'react';
import { View } from 'react-native';

import { formatted } from '@/i18n/dateFormat';
import { localDigits } from '@/i18n/localDigits';
import { useTranslation } from '@/i18n/useTranslation';
import { onAppStateChange } from '@/platform/appState';
import { colors } from '@/theme';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';

/** Begins a new value with each hour, so that the greeting is right again when the app comes back. */
const currentHour = () => new Date().setMinutes(0, 0, 0);

/**
 * Takes a local hour from 0 to 23: 11 is still morning, 12 to 16 are afternoon, 17 is evening. The
 * hours after midnight count as morning.
 */
function partOfDay(hour: number): 'morning' | 'afternoon' | 'evening' {
  if (hour < 12) return 'morning';
  return hour < 17 ? 'afternoon' : 'evening';
}

export function DashboardGreeting({ firstName }: { firstName?: string }) {
  const { t } = useTranslation();
  // The snapshot must be equal between two reads, or React would render again and again; cut to
  // the hour, it is.
  const now = new Date(useSyncExternalStore(onAppStateChange, currentHour, currentHour));
  const weekday = formatted(now, { weekday: 'long' });
  const day = localDigits(formatted(now, { day: '2-digit', month: 'long' }));
  const greeting = `dashboard.greeting.${partOfDay(now.getHours())}` as const;
  return (
    <View>
      <Text size={scale(10)} weight="extrabold" tracking={1.6} color={colors.accentInk}>
        {`${weekday} · ${day}`.toUpperCase()}
      </Text>
      <Text size={scale(18)} weight="extrabold" numberOfLines={1} accessibilityRole="header">
        {firstName ? t(`${greeting}_named`, { name: firstName }) : t(greeting)}
      </Text>
    </View>
  );
}
