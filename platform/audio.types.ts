export type Sound = {
  loaded: boolean;
  playing: boolean;
  /** Both in seconds; the duration is 0 until it is known. */
  duration: number;
  position: number;
  play(): void;
  pause(): void;
};

/** Some browsers know no m4a. */
export type RecordedFile = { uri: string; format: 'm4a' | 'webm' };

export type Recorder = {
  durationMillis: number;
  start(): Promise<void>;
  /** Ends the recording and gives its file, or null when there is none. */
  stop(): Promise<RecordedFile | null>;
};
