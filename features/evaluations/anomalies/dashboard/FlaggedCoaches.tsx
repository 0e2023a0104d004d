import { useTranslation } from '@/i18n/useTranslation';
import { Card, EmptyState, TonePill } from '@/shell/uiKit';

import type { FlaggedCoach } from '../alerts/records';
import { CountLine } from './CountLine';

export function FlaggedCoaches({ coaches }: { coaches: readonly FlaggedCoach[] }) {
  const { t } = useTranslation();
  if (coaches.length === 0) {
    return (
      <EmptyState
        compact
        icon="verified"
        title={t('coachEvaluations.anomalies.dashboard.noCoachesTitle')}
        hint={t('coachEvaluations.anomalies.dashboard.noCoachesHint')}
      />
    );
  }
  return (
    <Card padding={0}>
      {coaches.map(({ coachId, name, openAlerts }, index) => (
        <CountLine key={coachId} ruled={index > 0} icon="person" name={name || '—'}>
          <TonePill tone="negative" icon="warning" label={String(openAlerts)} />
        </CountLine>
      ))}
    </Card>
  );
}
