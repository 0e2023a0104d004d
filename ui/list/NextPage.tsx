import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { announce } from '@/platform/announce';
import { Button } from '@/ui/base/Button';
import { awaitRows } from '@/ui/base/keyboardFocus';
import { BrandLoader } from '@/ui/screen/BrandLoader';
import { SightContext } from '@/ui/screen/sight';
import { ErrorState } from '@/ui/state/ErrorState';

import type { NextPage as Next } from './listing';

export interface MoreWords {
  label: string;
  accessibilityLabel?: string;
  /** While the page is read. Without it only a spinner shows. */
  reading?: string;
}

interface Props extends Next {
  /** For a list that goes on only when it is asked to. */
  words?: MoreWords;
  errorTitle?: string;
}

/** Stands at the end of what has been read, and brings the next page. */
export function NextPage({ words, errorTitle, ...next }: Props) {
  if (next.error) return <ErrorState compact title={errorTitle} error={next.error} onRetry={next.read} />;
  return words ? <PageToAskFor words={words} {...next} /> : <PageToCome {...next} />;
}

function PageToAskFor({ words, isComing, read }: Next & { words: MoreWords }) {
  const { t } = useTranslation();
  const [asked, ask] = useState(false);
  const waits = asked || isComing;
  return (
    <Button
      look="ghost"
      icon="expand_more"
      label={waits ? (words.reading ?? '') : words.label}
      accessibilityLabel={words.accessibilityLabel ?? words.label}
      busy={waits}
      disabled={waits}
      onPress={() => {
        ask(true);
        awaitRows((count) => announce(t('kit.moreRows', { count })));
        void read().finally(() => ask(false));
      }}
    />
  );
}

/** In screens: far enough for the rows to be there before the user is. */
const AHEAD = 2;

/** Has the next page read when the user comes near. */
function PageToCome({ isReading, read }: Next) {
  const sight = use(SightContext);
  const place = useRef<View>(null);
  const [isSeen, setSeen] = useState(!sight);
  const readNext = useEffectEvent(read);
  useEffect(() => {
    if (!place.current) return;
    if (!sight) return void (!isReading && readNext());
    return sight.watch(place.current, (away) => {
      setSeen(away === 0);
      if (!isReading && away < AHEAD) readNext();
    });
  }, [isReading, sight]);
  return (
    <View ref={place} style={styles.place}>
      {isReading && isSeen && <BrandLoader size={42} />}
    </View>
  );
}

const styles = StyleSheet.create({ place: { minHeight: 62, justifyContent: 'center' } });
