import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { openWebUrl } from '@/platform/openUrl';
import { Card, IconButton, IconChip, OverlaySection, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { MediaItem } from '../../hooks';
import type { CompetitionVideo } from '../../records/media';

interface Props {
  videos: readonly CompetitionVideo[];
  /** Absent when the user may not. */
  onDelete: ((item: MediaItem) => void) | undefined;
}

/** Films play where the system plays them. */
export function Videos({ videos, onDelete }: Props) {
  const { t } = useTranslation();
  if (videos.length === 0) return null;
  return (
    <>
      <OverlaySection
        icon="videocam"
        title={t('competitions.gallery.videos').toUpperCase()}
        count={videos.length}
      />
      {videos.map(({ id, noId, title, url }, index) => {
        const name = title || t('competitions.gallery.untitledVideo');
        return (
          <Card key={index} padding={12} style={styles.row}>
            <IconChip name="play_circle" size={40} color={colors.gold} background={colors.navy} />
            <View style={styles.words}>
              <Text size="small" weight="extrabold" numberOfLines={1}>
                {name}
              </Text>
              <Text size="caption" color={colors.muted} numberOfLines={1}>
                {url}
              </Text>
            </View>
            <IconButton
              icon="open_in_new"
              label={t('competitions.gallery.a11yOpenVideo', { title: name })}
              // What the system can't play it doesn't open.
              onPress={() => void openWebUrl(url).catch(() => {})}
            />
            {onDelete && !noId && (
              <IconButton
                icon="delete"
                label={t('competitions.gallery.a11yDeleteVideo')}
                onPress={() => onDelete({ kind: 'video', id })}
                color={colors.red}
              />
            )}
          </Card>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flex: 1, gap: 2, marginStart: 8 },
});
