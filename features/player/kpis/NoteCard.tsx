import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { IconChip, MetaLine, Picture, Text, VoiceNotePlayer } from '@/shell/uiKit';
import type { ToneColors } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { KpiNote } from './notes';

interface Props {
  note: KpiNote;
  /** The colours of the rating that it explains. */
  look: ToneColors;
}

export function NoteCard({ note, look }: Props) {
  const { t } = useTranslation();
  const { source, text, author, date, imageUrl, voiceUrl } = note;
  return (
    <View style={styles.note}>
      <IconChip name={text ? 'sticky_note_2' : 'attachment'} size={30} {...look} />
      <View style={styles.words}>
        {source !== '' && (
          <Text size="micro" weight="extrabold" tracking={0.6} color={colors.accentInk}>
            {source.toUpperCase()}
          </Text>
        )}
        <Text color={text ? colors.ink : colors.muted}>{text || t('athletes.kpi.attachmentOnly')}</Text>
        {imageUrl !== '' && <Picture source={imageUrl} contentFit="cover" style={styles.picture} />}
        {voiceUrl !== '' && <VoiceNotePlayer uri={voiceUrl} {...look} />}
        {author !== '' && <MetaLine icon="person" text={author} />}
        {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  note: {
    flexDirection: 'row',
    gap: 10,
    marginTop: 8,
    padding: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  words: { flex: 1, gap: 7 },
  picture: { width: '100%', height: 170, borderRadius: radius.md },
}));
