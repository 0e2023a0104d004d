import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text, toneColors } from '@/shell/uiKit';
import { radius, themedStyleSheet } from '@/theme';

const LOOKS = {
  strengths: { icon: 'trending_up', tone: 'positive' },
  areasForImprovement: { icon: 'trending_down', tone: 'warning' },
  trainingComments: { icon: 'description', tone: 'info' },
} as const;

interface Props {
  name: keyof typeof LOOKS;
  text: string;
}

/** What was written beside the scores, if it was. */
export function NoteBlock({ name, text }: Props) {
  const { t } = useTranslation();
  const { icon, tone } = LOOKS[name];
  const { color, background } = toneColors(tone);
  if (!text.trim()) return null;
  return (
    <View style={[styles.note, { backgroundColor: background }]}>
      <View style={styles.head}>
        <Icon name={icon} size={16} color={color} />
        <Text size="caption" weight="extrabold" tracking={0.6} color={color}>
          {t(`members.evaluations.${name}`).toUpperCase()}
        </Text>
      </View>
      <Text size="small">{text.trim()}</Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  note: { gap: 5, padding: 12, borderRadius: radius.lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
}));
