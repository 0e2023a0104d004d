import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { dashRowStyle, EmptyNote, Icon, IconChip, ListCard, PressableRow, scale, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { useSportAttentionRequired } from './hooks';
import type { SportAttentionItem } from './records';

export function AttentionRequired({ sportId }: { sportId: string }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <ListCard
      icon="warning_amber"
      iconBg={colors.tintOrange}
      iconColor={colors.orange}
      title={t('sports.overview.attentionRequired')}
      trailing={t('sports.overview.attentionHint')}
      query={useSportAttentionRequired(sportId)}
      empty={
        <>
          <Icon name="check_circle" size={scale(18)} color={colors.green} />
          <EmptyNote>{t('sports.overview.nothingFlagged')}</EmptyNote>
        </>
      }
    >
      {(item) => <AttentionRow key={item.id} item={item} onPress={wayTo('/player-detail', item)} />}
    </ListCard>
  );
}

interface RowProps {
  item: SportAttentionItem;
  onPress: (() => void) | undefined;
}

function AttentionRow({ item: { name, teamName, signal, message }, onPress }: RowProps) {
  const { t } = useTranslation();
  return (
    <PressableRow
      onPress={onPress}
      a11yLabel={t('sports.overview.a11y.openPlayer', { name })}
      style={dashRowStyle()}
    >
      <IconChip name={signalIcon(signal)} background={colors.tintOrange} color={colors.orange} />
      <View style={styles.words}>
        <View style={styles.name}>
          <Text size="small" weight="bold" numberOfLines={1} style={styles.short}>
            {name}
          </Text>
          {teamName !== '' && (
            <>
              <Text size="caption" color={colors.muted}>
                ·
              </Text>
              <Text size="caption" color={colors.muted} numberOfLines={1} style={styles.short}>
                {teamName}
              </Text>
            </>
          )}
        </View>
        <Text size="caption" weight="semibold" color={colors.orange} numberOfLines={2}>
          {message}
        </Text>
      </View>
      {onPress && <Icon name="chevron_right" size={scale(18)} color={colors.faint} />}
    </PressableRow>
  );
}

const SIGNAL_ICONS: [RegExp, IconName][] = [
  [/session|attend/, 'event_busy'],
  [/kpi|performance/, 'trending_down'],
  [/weight|nutrition/, 'restaurant'],
  [/injur|medical/, 'healing'],
];

const signalIcon = (signal: string): IconName =>
  SIGNAL_ICONS.find(([reason]) => reason.test(signal))?.[1] ?? 'warning_amber';

const styles = themedStyleSheet(() => ({
  words: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  short: { flexShrink: 1 },
}));
