import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { BadgeTier } from '@/data/loyalty/tiers';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon, IconButton, ModalLayer, Text, UnderHeading } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { Medallion } from '../look/Medallion';
import { StreakCard } from '../look/StreakCard';
import { StreakTrack } from '../look/StreakTrack';
import { CurrentMark } from './CurrentMark';
import { metalFor } from './metalFor';
import { howEarned, perksOf } from './words';

interface Props {
  visible: boolean;
  badge: BadgeTier;
  /** All of them, in which the next one is found. */
  tiers: readonly BadgeTier[];
  onClose: () => void;
}

/** One badge, what it brings, and the one after it. */
export function BadgeDetailSheet({ visible, badge, tiers, onClose }: Props) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { earned, isCurrent, requiredStreakDays: count } = badge;
  const name = localised(badge.name, badge.nameAr);
  const next = tiers.find(({ order }) => order > badge.order);
  return (
    <ModalLayer visible={visible} onClose={onClose} label={name} animationType="slide">
      <View style={[styles.sheet, { paddingTop: top + 6 }]}>
        <View style={styles.head}>
          <Text accessibilityRole="header" size="heading" weight="extrabold">
            {t('streaks.badge.title')}
          </Text>
          <IconButton
            icon="close"
            label={t('common.close')}
            onPress={onClose}
            size={34}
            iconSize={19}
            rounded={11}
            background={colors.surface}
          />
        </View>
        <UnderHeading>
          <ScrollView
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.body, { paddingBottom: bottom + 30 }]}
          >
            <Medallion tier={metalFor(badge)} size={116} earned={earned} style={styles.medal} />
            <View style={styles.name}>
              <Text accessibilityRole="header" align="center" size="figure" weight="extrabold">
                {name}
              </Text>
              {isCurrent && <CurrentMark label={t('streaks.badge.currentTier')} />}
            </View>
            <Text align="center" size="small" color={colors.muted}>
              {howEarned(badge, t)}
            </Text>
            <Text align="center" color={colors.inkSoft} style={styles.story}>
              {t('streaks.badge.awardedFor', { count })}
            </Text>
            <StreakCard style={styles.panel}>
              <Caption label={t('streaks.badge.perks')} />
              {earned ? (
                perksOf(badge, t).map((perk) => <Perk key={perk} text={perk} earned />)
              ) : (
                <Perk text={t('streaks.badge.locked', { count })} />
              )}
            </StreakCard>
            {next && (
              <StreakCard style={styles.panel}>
                <View style={styles.line}>
                  <Caption label={t('streaks.badge.nextTier')} />
                  <Text size="small" weight="extrabold" color={colors.accentInk}>
                    {localised(next.name, next.nameAr)}
                  </Text>
                </View>
                <StreakTrack pct={next.progressPercent} />
                <Text size="caption" color={colors.muted}>
                  {t('streaks.cabinet.reach', { count: next.requiredStreakDays })}
                </Text>
              </StreakCard>
            )}
            <Button label={t('streaks.badge.back')} onPress={onClose} style={styles.back} />
          </ScrollView>
        </UnderHeading>
      </View>
    </ModalLayer>
  );
}

const Caption = ({ label }: { label: string }) => (
  <Text accessibilityRole="header" size="caption" weight="bold" tracking={0.9} color={colors.muted}>
    {label.toUpperCase()}
  </Text>
);

const Perk = ({ text, earned = false }: { text: string; earned?: boolean }) => (
  <View style={styles.perk}>
    <Icon name={earned ? 'check_circle' : 'lock'} size={18} color={earned ? colors.green : colors.faint} />
    <Text size="small" weight="semibold" color={earned ? colors.ink : colors.muted} style={styles.words}>
      {text}
    </Text>
  </View>
);

const styles = themedStyleSheet((palette) => ({
  sheet: { flex: 1, backgroundColor: palette.canvas },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 18,
  },
  body: {
    alignItems: 'center',
    gap: 10,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingHorizontal: 18,
  },
  medal: { marginVertical: 14 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  story: { maxWidth: 280, marginBottom: 6 },
  panel: { alignSelf: 'stretch', gap: 11 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  perk: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  words: { flex: 1 },
  back: { alignSelf: 'stretch', marginTop: 8 },
}));
