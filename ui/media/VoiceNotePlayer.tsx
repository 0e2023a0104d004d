/*
 * Plays one voice note from its address and shows how far it has got. The sound hook supplies the
 * state and the two actions, and nothing is kept here: the button, the bar and the clock are all
 * worked out anew from that state on each render. Until the sound is loaded the button is disabled
 * and shows an hourglass. The clock shows the full length while the note rests at its start, and
 * the position once it plays or is paused on its way.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/ui/base/IconButton';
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
  // Runs once on mount. The `void` keeps what the call returns from being taken for the effect's
  // cleanup.
  useEffect(() => void setAudioMode({ playsInSilentMode: true, allowsRecording: false }), []);

  // A position past the end is held at the length: 70 of 65.9 seconds gives 65.9 and a full bar. A
  // length of 0 or NaN fails the test, so the position stands as it is and the bar stays at 0.
  const at = duration > 0 ? Math.min(position, duration) : position;
  return (
    <View style={[styles.row, { backgroundColor: background }]}>
      <IconButton
        icon={!loaded ? 'hourglass_empty' : playing ? 'pause_circle' : 'play_circle'}
        label={t(playing ? 'common.pause' : 'athletes.kpi.playVoiceA11y')}
        onPress={playing ? pause : play}
        disabled={!loaded}
        busy={playing}
        size={24}
        iconSize={24}
        color={color}
      />
      <View style={styles.middle}>
        <Text weight="extrabold" size="caption" color={color} numberOfLines={1}>
          {t('athletes.kpi.voiceNote')}
        </Text>
        <View>
          {/* Pale on every ground, and in whatever way the colour is written. */}
          <View style={[styles.track, { backgroundColor: color }]} />
          <ProgressBar
            pct={duration > 0 ? (at / duration) * 100 : 0}
            height={4}
            color={color}
            track="transparent"
          />
        </View>
      </View>
      <Text weight="bold" size="caption" color={color} style={styles.time}>
        {clock(playing || at > 0 ? at : duration)}
      </Text>
    </View>
  );
}

export function clock(seconds: number): string {
  // Part seconds are dropped, not rounded: 65.9 becomes 65 and reads 1:05. Negative, NaN and
  // infinite input all give 0:00.
  const whole = Number.isFinite(seconds) ? Math.max(0, Math.floor(seconds)) : 0;
  // Minutes don't roll over into hours, so 3600 seconds read 60:00.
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
  middle: { flex: 1, gap: 5 },
  track: { ...StyleSheet.absoluteFill, borderRadius: radius.pill, opacity: 0.18 },
  // The digits keep their places while they run.
  time: { fontVariant: ['tabular-nums'] },
});
