export type PushData = Record<string, unknown>;

/** A notification that the user has tapped. */
export type Tapped = { messageId?: string; data?: PushData };

export type PushService = {
  /** Asks the user; `answer` is the service's own code, for the log. */
  requestPermission(): Promise<{ granted: boolean; answer: unknown }>;
  getToken(): Promise<string>;
  /** Nothing reaches this device any more until it asks for another token. */
  deleteToken(): Promise<void>;
  /** The notification that launched the app, if one did. Phones name it again after the app has restarted. */
  launchedBy(): Promise<Tapped | null>;
  /** A notification that the user tapped while the app was in the background. Call the result to stop. */
  onTap(listener: (tapped: Tapped) => void): () => void;
  /** A message that arrives while the app is open. */
  onMessage(listener: () => void): () => void;
  onNewToken(listener: (token: string) => void): () => void;
  onBackgroundMessage(listener: () => Promise<void>): void;
};
