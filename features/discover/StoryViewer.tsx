import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NewsPicture } from '@/features/news/shared/NewsPicture';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton, IconChip, ModalLayer, Moving, PrimaryAction, Text, useMotion } from '@/shell/uiKit';
import { colors, themedStyleSheet, withAlpha } from '@/theme';

import type { TourStory } from './tour';

const STORY = 5000;

interface Props {
  visible: boolean;
  items: readonly TourStory[];
  first: number;
  onClose: () => void;
  onWatch?: () => void;
}

/** Stories that follow each other by themselves; a tap goes on or back, a finger that rests holds them. */
export function StoryViewer({ visible, items, first, onClose, onWatch }: Props) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const [index, setIndex] = useState(first);
  const [held, setHeld] = useState(false);
  /** How often a finger has let go: each time the story begins anew. */
  const [releases, setReleases] = useState(0);
  const story = items[index];
  const next = () => (index < items.length - 1 ? setIndex(index + 1) : onClose());
  const goOn = useEffectEvent(next);
  useEffect(() => {
    if (!visible || held) return;
    const timer = setTimeout(goOn, STORY);
    return () => clearTimeout(timer);
  }, [visible, held, index]);

  if (!story) return null;
  const letGo = () => {
    if (!held) return;
    setHeld(false);
    setReleases(releases + 1);
  };
  const zone = { onLongPress: () => setHeld(true), onPressOut: letGo, delayLongPress: 250 };
  const title = story.title || t('discover.clubTour');
  return (
    <ModalLayer visible={visible} onClose={onClose} label={title}>
      <View style={styles.ground}>
        <NewsPicture image={story.image} />
        <View style={[StyleSheet.absoluteFill, { backgroundColor: withAlpha(colors.navyDeep, 0.28) }]} />
        <View style={[StyleSheet.absoluteFill, styles.zones]}>
          <Pressable
            {...zone}
            onPress={() => setIndex(Math.max(0, index - 1))}
            accessibilityRole="button"
            accessibilityLabel={t('kit.previousPage')}
            style={styles.back}
          />
          <Pressable
            {...zone}
            onPress={next}
            accessibilityRole="button"
            accessibilityLabel={t('kit.nextPage')}
            style={styles.on}
          />
        </View>
        <View style={[styles.head, { top: top + 10 }]}>
          <View aria-hidden style={styles.bars}>
            {items.map(({ id }, place) => (
              <View key={id} style={styles.bar}>
                {place < index && <View style={styles.full} />}
                {place === index && <Running key={`${index} ${releases}`} held={held} />}
              </View>
            ))}
          </View>
          <View style={styles.line}>
            <IconChip name="stadium" size={28} rounded={14} background={colors.gold} color={colors.onGold} />
            <Text weight="extrabold" color={colors.onBrand} numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <IconButton icon="close" label={t('common.close')} onPress={onClose} color={colors.onBrand} />
          </View>
        </View>
        {onWatch && (
          <PrimaryAction
            icon="play_arrow"
            label={t('discover.watchTour')}
            onPress={onWatch}
            style={[styles.watch, { bottom: bottom + 20 }]}
          />
        )}
      </View>
    </ModalLayer>
  );
}

const RUN = {
  animationName: { from: { width: '0%' as const }, to: { width: '100%' as const } },
  animationDuration: STORY,
  animationTimingFunction: 'linear' as const,
};

const Running = ({ held }: { held: boolean }) => (
  <Moving
    style={styles.full}
    motion={useMotion({ ...RUN, animationPlayState: held ? 'paused' : 'running' })}
  />
);

const styles = themedStyleSheet((palette) => ({
  ground: { flex: 1, backgroundColor: '#000' },
  zones: { flexDirection: 'row' },
  back: { width: '32%' },
  on: { flex: 1 },
  head: { position: 'absolute', start: 14, end: 14, gap: 8, pointerEvents: 'box-none' },
  bars: { flexDirection: 'row', gap: 4 },
  bar: {
    flex: 1,
    height: 3,
    overflow: 'hidden',
    borderRadius: 2,
    backgroundColor: withAlpha(palette.onBrand, 0.35),
  },
  full: { width: '100%', height: 3, backgroundColor: palette.onBrand },
  line: { flexDirection: 'row', alignItems: 'center', gap: 9, pointerEvents: 'box-none' },
  title: { flex: 1 },
  watch: { position: 'absolute', alignSelf: 'center' },
}));
