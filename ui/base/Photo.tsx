import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Picture } from './Picture';

interface Props {
  uri?: string | null;
  /** What stands in its place until the photo is there, and if it never comes. */
  children: ReactNode;
}

/** Fills its parent with a photo that comes from afar. */
export function Photo({ uri, children }: Props) {
  const [loadedUri, setLoadedUri] = useState<string>();
  const [failedUri, setFailedUri] = useState<string>();
  return (
    <>
      {(!uri || uri !== loadedUri) && children}
      {uri && uri !== failedUri && (
        <Picture
          source={uri}
          onLoad={() => setLoadedUri(uri)}
          onError={() => setFailedUri(uri)}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      )}
    </>
  );
}
