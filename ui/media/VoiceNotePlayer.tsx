import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { ProgressBar } from '@/ui/dashboard/ProgressBar';
import { useTranslation } from '@/i18n/useTranslation';
import { setAudioMode, useSound } from '@/platform/audio';
import { colors, radius } from '@/theme';

interface Props {
  uri: string;
  color?: string;
  background?: string;
}

export function VoiceNotePlayer({ uri, color = colors.accentInk, background = colors.tintGold }: Props) {
  const { t } = useTranslation();
  const { loaded, playing, duration, position, play, pause } = useSound(uri);
  useEffect(() => void setAudioMode({ playsInSilentMode: true, allowsRecording: false }), []);

  const at = duration > 0 ? Math.min(position, duration) : position;
  return (
    <View style={[styles.row, { backgroundColor: background }]}>
      <Pressable
        onPress={playing ? pause : play}
        disabled={!loaded}
        accessibilityRole="button"
        accessibilityLabel={t(playing ? 'common.pause' : 'athletes.kpi.playVoiceA11y')}
        aria-busy={playing}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Icon
          name={!loaded ? 'hourglass_empty' : playing ? 'pause_circle' : 'play_circle'}
          size={24}
          color={color}
        />
      </Pressable>
      <View style={styles.middle}>
        <Text weight="extrabold" size={11.5} color={color} numberOfLines={1}>
          {t('athletes.kpi.voiceNote')}
        </Text>
        <ProgressBar
          pct={duration > 0 ? (at / duration) * 100 : 0}
          height={4}
          color={color}
          track={colors.borderSoft}
        />
      </View>
      <Text weight="bold" size={11} color={color} style={styles.time}>
        {clock(playing || at > 0 ? at : duration)}
      </Text>
    </View>
  );
}

export function clock(seconds: number): string {
  const whole = Number.isFinite(seconds) ? Math.max(0, Math.floor(seconds)) : 0;
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: radius.md,
  },
  // Room for a thumb, around an icon of 24 points.
  button: { padding: 10, margin: -10 },
  middle: { flex: 1, gap: 5 },
  // The digits keep their places while they run.
  time: { fontVariant: ['tabular-nums'] },
  pressed: { opacity: 0.7 },
});
