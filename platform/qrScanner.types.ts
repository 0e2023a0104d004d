/** "missing" when no code can be read here, whatever the user allows. */
export type CameraAccess = 'granted' | 'needed' | 'missing';

export interface QrScannerProps {
  /** Each time that a code is seen, also the same one again. */
  onCode: (text: string) => void;
}
