import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { medalLabel } from '../medals';
import { MedalBadge } from '../parts/MedalBadge';
import type { TrophyAchievement } from './records';

interface Props {
  item: TrophyAchievement;
  /** Nothing follows, so no line leads on. */
  last: boolean;
}

export function TimelineRow({ item, last }: Props) {
  const { t } = useTranslation();
  const { event, sport, category, medal, location, date } = item;
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        <MedalBadge medal={medal} />
        {!last && <View style={styles.line} />}
      </View>
      <View style={styles.words}>
        <Text weight="bold" numberOfLines={2}>
          {event || '—'}
        </Text>
        <Text size="small" color={colors.muted}>
          {inOneLine([sport, t.code('competitions.category', category)]) || '—'}
        </Text>
        <Text size="small" color={colors.muted}>
          {inOneLine([medalLabel(medal, t), location, date])}
        </Text>
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', gap: 12 },
  rail: { alignItems: 'center' },
  line: { flex: 1, width: 2, marginVertical: 4, backgroundColor: palette.border },
  words: { flex: 1, gap: 1, paddingBottom: 18 },
}));
