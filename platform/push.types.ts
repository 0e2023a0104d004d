export type PushData = Record<string, unknown>;

export type PushService = {
  /** Asks the user; `answer` is the service's own code, for the log. */
  requestPermission(): Promise<{ granted: boolean; answer: unknown }>;
  getToken(): Promise<string>;
  /** Nothing reaches this device any more until it asks for another token. */
  deleteToken(): Promise<void>;
  /** The data of the notification that launched the app, if one did. */
  launchData(): Promise<PushData | undefined>;
  /** A notification that the user tapped while the app was in the background. Call the result to stop. */
  onTap(listener: (data: PushData | undefined) => void): () => void;
  /** A message that arrives while the app is open. */
  onMessage(listener: () => void): () => void;
  onNewToken(listener: (token: string) => void): () => void;
  onBackgroundMessage(listener: () => Promise<void>): void;
};
