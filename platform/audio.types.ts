export type Sound = {
  loaded: boolean;
  playing: boolean;
  /** Both in seconds; the duration is 0 until it is known. */
  duration: number;
  position: number;
  play(): void;
  pause(): void;
};

export type Recorder = {
  durationMillis: number;
  start(): Promise<void>;
  /** Ends the recording and gives the address of its file, or null when there is none. */
  stop(): Promise<string | null>;
};
