import { useTranslation } from '@/i18n/useTranslation';
import { Card, ProgressBar, toneColors } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { TileHead } from '../parts/TileHead';

interface Props {
  taken: number;
  total: number;
}

/** How far the day's doses have come. */
export function TodaysDoses({ taken, total }: Props) {
  const { t } = useTranslation();
  const done = total > 0 && taken >= total;
  const hint = done
    ? t('athletes.medications.allDone')
    : t('athletes.medications.remaining', { count: total - taken });
  return (
    <Card style={styles.card}>
      <TileHead
        icon={done ? 'check_circle' : 'medication'}
        {...toneColors(done ? 'positive' : 'warning')}
        title={
          total ? t('medical.medication.takenOf', { taken, total }) : t('athletes.medications.noneToday')
        }
        detail={total ? hint : t('athletes.medications.noneTodayHint')}
      />
      {total > 0 && <ProgressBar pct={(taken / total) * 100} color={done ? colors.green : colors.gold} />}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({ card: { gap: 12 } }));
