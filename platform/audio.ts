import {
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
  useAudioPlayer,
  useAudioPlayerStatus,
  useAudioRecorder,
  useAudioRecorderState,
} from 'expo-audio';
import { useEffect } from 'react';

import type { Recorder, RecordedFile, Sound } from './audio.types';

export type { Recorder, RecordedFile, Sound };

/**
 * Sound that plays also while the phone is silent, and whether the microphone may be on. Without this
 * mode the app still works, only more quietly.
 */
export async function setAudioMode(mode: { playsInSilentMode: boolean; allowsRecording: boolean }) {
  await setAudioModeAsync(mode).catch(() => {});
}

/** One player for one file. It goes back to the start when it has played to the end. */
export function useSound(uri: string): Sound {
  const player = useAudioPlayer(uri, { updateInterval: 250 });
  const status = useAudioPlayerStatus(player);

  useEffect(() => {
    if (!status.didJustFinish) return;
    player.pause();
    void player.seekTo(0);
  }, [player, status.didJustFinish]);

  return {
    loaded: status.isLoaded,
    playing: status.playing,
    duration: status.duration,
    position: status.currentTime,
    play: () => player.play(),
    pause: () => player.pause(),
  };
}

export async function requestMicrophone(): Promise<boolean> {
  return (await requestRecordingPermissionsAsync()).granted;
}

/** Records one voice note after the other. */
export function useRecorder(): Recorder {
  const recorder = useAudioRecorder(RecordingPresets.HIGH_QUALITY);
  const state = useAudioRecorderState(recorder, 250);
  return {
    durationMillis: state.durationMillis,
    async start() {
      await recorder.prepareToRecordAsync();
      recorder.record();
    },
    async stop() {
      // Android answers with the file, or with none where it was stopped too soon to hold a sound. An iPhone says nothing.
      const answer = (await recorder.stop()) as { url?: string } | undefined | null;
      const uri = answer ? answer.url : recorder.uri;
      return uri ? { uri, format: 'm4a' } : null;
    },
  };
}
