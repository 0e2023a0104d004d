import { Platform } from 'react-native';

/**
 * Whether less has come than was announced, since the connection dropped on the way. Only Android's client calls such an
 * answer complete. Of a text it can't be told exactly: a character takes up to three bytes.
 */
export function isCutOff({ headers }: Response, content: string | ArrayBuffer): boolean {
  const received = typeof content === 'string' ? content.length * 3 : content.byteLength;
  return Platform.OS === 'android' && received < Number(headers.get('content-length'));
}
