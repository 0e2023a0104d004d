import { onlineManager } from '@tanstack/react-query';
import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { NetworkState } from 'expo-network';

let isOffline = false;
const follow = ({ isConnected }: NetworkState) => {
  isOffline = isConnected === false;
  // A browser tells it by itself. What couldn't be read is asked for again when the line is back.
  onlineManager.setOnline(!isOffline);
};
addNetworkStateListener(follow);
// What is so at the start is no change, and Android tells only those.
getNetworkStateAsync().then(follow, () => {});

/** Asked before a request goes out; the result tells of its failure whether it never left the phone. */
export function beforeSending(): () => boolean {
  const wasOffline = isOffline;
  return () => wasOffline && isOffline;
}
