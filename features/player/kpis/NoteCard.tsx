import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { MetaLine, Picture, Text, VoiceNotePlayer } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { KpiNote } from './notes';

export function NoteCard({ note }: { note: KpiNote }) {
  const { t } = useTranslation();
  const { source, text, author, date, imageUrl, voiceUrl } = note;
  return (
    <View style={styles.note}>
      {source !== '' && (
        <Text size="micro" weight="extrabold" tracking={0.6} color={colors.accentInk}>
          {source.toUpperCase()}
        </Text>
      )}
      <Text color={text ? colors.ink : colors.muted}>{text || t('athletes.kpi.attachmentOnly')}</Text>
      {imageUrl !== '' && <Picture source={imageUrl} contentFit="cover" style={styles.picture} />}
      {voiceUrl !== '' && <VoiceNotePlayer uri={voiceUrl} />}
      {author !== '' && <MetaLine icon="person" text={author} />}
      {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  note: {
    gap: 7,
    marginTop: 8,
    padding: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  picture: { width: '100%', height: 170, borderRadius: radius.md },
}));
