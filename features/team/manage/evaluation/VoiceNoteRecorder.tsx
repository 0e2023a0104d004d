import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable } from 'react-native';

import { useAppLock } from '@/core/lock/appLock';
import type { PickedFile } from '@/core/server/files';
import { useTranslation } from '@/i18n/useTranslation';
import { requestMicrophone, setAudioMode, useRecorder } from '@/platform/audio';
import type { RecordedFile } from '@/platform/audio';
import { keepAwake } from '@/platform/keepAwake';
import { AddRowButton, Alert, clock, FormHint, Icon, InSight, ListedItem, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

/** Where it is on: the phone has only one. */
export type Microphone = 'free' | 'here' | 'elsewhere';

interface Props {
  value: PickedFile | null;
  microphone: Microphone;
  onChange: (voice: PickedFile | null) => void;
  /** Hears when a recording begins and ends, in whatever way: until then the note isn't whole. */
  onRecording: (recording: boolean) => void;
}

/** Records one voice note, which is then the owner's. */
export function VoiceNoteRecorder({ value, microphone, onChange, onRecording }: Props) {
  const { t } = useTranslation();
  const [isDenied, setDenied] = useState(false);

  if (value) {
    return (
      <ListedItem
        icon="mic"
        text={t('sports.teamDetail.voiceRecorded')}
        removeLabel={t('sports.teamDetail.a11yRemoveVoice')}
        onRemove={() => onChange(null)}
      />
    );
  }
  if (microphone === 'here') {
    return (
      <Recording
        onEnd={(file) => {
          onRecording(false);
          if (!file) return;
          const { uri, format } = file;
          onChange({ uri, name: `voice-note-${Date.now()}.${format}`, type: `audio/${format}` });
        }}
      />
    );
  }
  return (
    <InSight open={isDenied}>
      <AddRowButton
        icon="mic"
        label={t('sports.teamDetail.recordVoice')}
        disabled={microphone === 'elsewhere'}
        onPress={async () => {
          const allowed = await requestMicrophone();
          setDenied(!allowed);
          if (allowed) onRecording(true);
        }}
      />
      {isDenied && <FormHint tone="error">{t('sports.teamDetail.micPermission')}</FormHint>}
    </InSight>
  );
}

/** Records for as long as it is there. A list has many recorders to offer, and the phone only one microphone. */
function Recording({ onEnd }: { onEnd: (file: RecordedFile | null) => void }) {
  const { t } = useTranslation();
  const { durationMillis, start, stop } = useRecorder();
  const { locked } = useAppLock();
  // A call ends a recording from outside, and what was said until then can still be had.
  const [begun, setBegun] = useState(false);

  const orFail = async (step: () => Promise<void>) => {
    try {
      await step();
    } catch {
      Alert.alert(t('common.error'), t('common.tryAgain'));
      onEnd(null);
    }
  };
  const begin = useEffectEvent(() =>
    orFail(async () => {
      // A voice note that was played since the last recording has switched the microphone off.
      await setAudioMode({ playsInSilentMode: true, allowsRecording: true });
      await start();
      setBegun(true);
    }),
  );
  const finish = useEffectEvent(() => orFail(async () => onEnd(await stop())));
  // Whoever finds the phone must not be recorded.
  useEffect(() => {
    if (locked && begun) void finish();
  }, [locked, begun]);
  const end = useEffectEvent(() => onEnd(null));
  useEffect(() => {
    void begin();
    const letSleep = keepAwake('recording');
    return () => {
      letSleep();
      void setAudioMode({ playsInSilentMode: false, allowsRecording: false });
      // Its player may have gone from the list, and the others wait for the microphone.
      end();
    };
  }, []);

  const label = t('sports.teamDetail.stopRecording', { time: clock(durationMillis / 1000) });
  return (
    <Pressable
      onPress={() => orFail(async () => onEnd(await stop()))}
      disabled={!begun}
      accessibilityRole="button"
      accessibilityLabel={t('sports.teamDetail.stopRecording').trim()}
      aria-busy
      style={({ pressed }) => [styles.recording, pressed && styles.pressed]}
    >
      <Icon name="stop" size={18} color={colors.red} />
      <Text size="small" weight="extrabold" color={colors.red} style={styles.time}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  recording: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 46,
    borderWidth: 1,
    borderColor: palette.red,
    borderRadius: radius.lg,
    backgroundColor: palette.tintRed,
  },
  time: { fontVariant: ['tabular-nums'] },
  pressed: { opacity: 0.6 },
}));
