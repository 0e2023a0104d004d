import { View } from 'react-native';

import type { DevelopmentPlanRecord } from '@/data/plans/development/records';
import { wordFor } from '@/features/plans/shared/nutrition/words';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, Eyebrow, Pill, PrimaryAction, Text, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { TileHead } from '../parts/TileHead';

interface Props {
  plan: DevelopmentPlanRecord;
  title: string;
  onOpen: (plan: DevelopmentPlanRecord) => void;
}

export function PlanCard({ plan, title, onOpen }: Props) {
  const { t } = useTranslation();
  const { teamName, status, createdAt, progress, weaknesses } = plan;
  const created = createdAt && t('athletes.development.created', { date: longDate(createdAt) });
  const facts = inOneLine([teamName, wordFor('status', status, t), created]);
  return (
    // Plans may bear the same title.
    <Card about={inOneLine([title, created])} style={styles.card}>
      <TileHead icon="trending_up" title={title}>
        <TonePill tone="warning" label={t('athletes.development.coverage', { pct: Math.round(progress) })} />
      </TileHead>
      {facts !== '' && (
        <Text size="small" color={colors.muted}>
          {facts}
        </Text>
      )}
      {weaknesses.length > 0 && (
        <>
          <Eyebrow label={t('athletes.development.focusAreas')} />
          <View style={styles.areas}>
            {weaknesses.map((area, index) => (
              <Pill key={index} label={area} color={colors.brandInk} background={colors.tintNavy} />
            ))}
          </View>
        </>
      )}
      <PrimaryAction
        tone="ghost"
        icon="description"
        label={t('athletes.development.viewPlan')}
        accessibilityLabel={t('athletes.development.viewA11y')}
        onPress={() => onOpen(plan)}
      />
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 11 },
  areas: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
}));
