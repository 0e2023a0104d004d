import { useRef, useState } from 'react';
import { Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NewsPicture } from '@/features/news/shared/NewsPicture';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton, ModalLayer, sidewaysOffset } from '@/shell/uiKit';
import { colors, themedStyleSheet, withAlpha } from '@/theme';

import { Dots } from './Dots';

interface Props {
  visible: boolean;
  images: readonly string[];
  /** The one to begin with. */
  first: number;
  onClose: () => void;
}

export function ImageViewer({ visible, onClose, ...pictures }: Props) {
  const { t } = useTranslation();
  return (
    <ModalLayer visible={visible} onClose={onClose} label={t('news.viewImage')}>
      <Pictures {...pictures} onClose={onClose} />
    </ModalLayer>
  );
}

/** New for each opening, so that it begins with the picture that was pressed. */
function Pictures({ images: atFirst, first, onClose }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // One that fails behind it must not move the others.
  const [images] = useState(atFirst);
  const [page, setPage] = useState(first);
  const scroller = useRef<ScrollView>(null);
  const furthest = width * (images.length - 1);
  return (
    <View style={styles.ground}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onLayout={() =>
          scroller.current?.scrollTo({ x: sidewaysOffset(width * page, furthest), animated: false })
        }
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) =>
          setPage(Math.round(sidewaysOffset(nativeEvent.contentOffset.x, furthest) / width))
        }
      >
        {images.map((image, place) => (
          <Pressable
            key={place}
            onPress={onClose}
            accessibilityRole="image"
            tabIndex={-1}
            style={[styles.page, { width, height }]}
          >
            <View style={{ width: width * 0.92, height: height * 0.85 }}>
              <NewsPicture image={image} whole />
            </View>
          </Pressable>
        ))}
      </ScrollView>
      {images.length > 1 && <Dots count={images.length} page={page} />}
      <IconButton
        icon="close"
        label={t('common.close')}
        onPress={onClose}
        size={38}
        color={colors.onBrand}
        background={withAlpha(colors.gold, 0.16)}
        style={[styles.close, { top: top + 12 }]}
      />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  ground: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  page: { alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', end: 16 },
}));
