import { useEffect, useRef, useState } from 'react';

import type { Recorder, RecordedFile, Sound } from './audio.types';
import { keepFile } from './browserFiles';

export type { Recorder, RecordedFile, Sound };

/** A browser plays and records without being put into a mode. */
export async function setAudioMode(_mode: { playsInSilentMode: boolean; allowsRecording: boolean }) {}

const SILENT = { loaded: false, playing: false, duration: 0, position: 0 };
const EVENTS = [
  'loadedmetadata',
  'suspend',
  'durationchange',
  'play',
  'pause',
  'timeupdate',
  'seeked',
  'error',
] as const;

/** One player for one file. It goes back to the start when it has played to the end. */
export function useSound(uri: string): Sound {
  const audio = useRef<HTMLAudioElement | null>(null);
  const [state, setState] = useState(SILENT);

  useEffect(() => {
    const player = new Audio(uri);
    audio.current = player;
    const report = () =>
      setState({
        // Before it is played, an iPhone loads only how long it is, or nothing.
        loaded:
          player.readyState >= HTMLMediaElement.HAVE_METADATA ||
          player.networkState === HTMLMediaElement.NETWORK_IDLE,
        playing: !player.paused,
        // A recording made in the browser tells its length only once it has been played.
        duration: Number.isFinite(player.duration) ? player.duration : 0,
        position: player.currentTime,
      });
    for (const event of EVENTS) player.addEventListener(event, report);
    player.addEventListener('ended', () => (player.currentTime = 0));
    return () => {
      for (const event of EVENTS) player.removeEventListener(event, report);
      player.pause();
      player.removeAttribute('src');
      setState(SILENT);
    };
  }, [uri]);

  return {
    ...state,
    // A browser that can't play the file says so through its events.
    play: () => void audio.current?.play().catch(() => {}),
    pause: () => audio.current?.pause(),
  };
}

export async function requestMicrophone(): Promise<boolean> {
  try {
    stopListening(await navigator.mediaDevices.getUserMedia({ audio: true }));
    return true;
  } catch {
    return false;
  }
}

/** Records one voice note after the other. */
export function useRecorder(): Recorder {
  const recorder = useRef<MediaRecorder | null>(null);
  const content = useRef<Promise<Blob> | null>(null);
  const [startedAt, setStartedAt] = useState<number | null>(null);
  const [now, setNow] = useState(0);

  useEffect(() => {
    if (startedAt === null) return;
    const clock = setInterval(() => {
      if (recorder.current?.state === 'recording') setNow(Date.now());
    }, 250);
    return () => clearInterval(clock);
  }, [startedAt]);

  // Leaving the screen must not leave the microphone on.
  useEffect(() => () => stopListening(recorder.current?.stream), []);

  return {
    durationMillis: startedAt === null ? 0 : Math.max(0, now - startedAt),
    async start() {
      const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      const mimeType = ['audio/mp4', 'audio/webm'].find((type) => MediaRecorder.isTypeSupported(type));
      const current = new MediaRecorder(stream, { mimeType });
      // It ends by itself when the microphone goes away, and what was said until then can still be had.
      content.current = new Promise((resolve) => {
        current.ondataavailable = ({ data }) => resolve(data);
      });
      recorder.current = current;
      current.start();
      setStartedAt(Date.now());
    },
    async stop() {
      const current = recorder.current;
      recorder.current = null;
      setStartedAt(null);
      if (!current || !content.current) return null;
      if (current.state !== 'inactive') current.stop();
      stopListening(current.stream);
      const { mimeType: type } = current;
      const uri = keepFile(new File([await content.current], 'voice-note', { type }));
      return { uri, format: type.includes('webm') ? 'webm' : 'm4a' };
    },
  };
}

function stopListening(stream?: MediaStream) {
  for (const track of stream?.getTracks() ?? []) track.stop();
}
