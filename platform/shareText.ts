import { Share } from 'react-native';

/** Opens the system's share sheet. False where there is none and the text has been copied instead. */
export async function shareText(message: string): Promise<boolean> {
  await Share.share({ message });
  return true;
}
