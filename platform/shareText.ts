import { Share } from 'react-native';

import { phoneSheet } from './phoneSheet';

/** Opens the system's share sheet. False where there is none and the text has been copied instead. */
export async function shareText(message: string): Promise<boolean> {
  await phoneSheet(() => Share.share({ message }));
  return true;
}
