import { MEDICAL_KEY } from '@/data/medical/statistics';
import { useTranslation } from '@/i18n/useTranslation';
import { CountTile, CountTiles } from '@/shell/uiKit';

import { Report } from '../parts/Report';
import { Section } from '../parts/Section';
import { useReport } from '../reports';
import { InjuryCard } from './InjuryCard';
import { toInjuries } from './records';

/** What the player has been through, and what still heals. */
export function InjuriesTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const report = useReport('injuries', playerId, toInjuries, { under: MEDICAL_KEY });
  return (
    <Report query={report}>
      {({ total, ongoing, recovered, injuries }) => (
        <>
          <CountTiles>
            <CountTile icon="healing" label={t('common.total')} value={total} />
            <CountTile icon="warning" tone="negative" label={t('player.injuries.ongoing')} value={ongoing} />
            <CountTile
              icon="check_circle"
              tone="positive"
              label={t('player.injuries.recovered')}
              value={recovered}
            />
          </CountTiles>
          <Section icon="medical_services" title={t('player.injuries.records')} count={injuries.length}>
            {injuries.map((injury) => (
              <InjuryCard key={injury.id} injury={injury} />
            ))}
          </Section>
        </>
      )}
    </Report>
  );
}
