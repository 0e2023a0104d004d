import { useTranslation } from '@/i18n/useTranslation';
import { FormCheckbox, FormSection } from '@/shell/uiKit';

import type { LineupPlayer } from '../records/lineup';

interface Props {
  /** The ids of those who came on. */
  played: readonly string[];
  onChange: (played: string[]) => void;
  lineup: readonly LineupPlayer[];
}

export function BenchFields({ played, onChange, lineup }: Props) {
  const { t } = useTranslation();
  const bench = lineup.filter(({ role, noId }) => role === 'substitute' && !noId);
  if (bench.length === 0) return null;
  return (
    <>
      <FormSection
        icon="swap_horiz"
        title={t('matches.substitutesSection')}
        subtitle={t('matches.substitutesSectionHint')}
      />
      {bench.map(({ id, name }) => {
        const hasPlayed = played.includes(id);
        return (
          <FormCheckbox
            key={id}
            label={name}
            hint={t(hasPlayed ? 'matches.played' : 'matches.didNotPlay')}
            value={hasPlayed}
            onValueChange={() =>
              onChange(hasPlayed ? played.filter((other) => other !== id) : [...played, id])
            }
          />
        );
      })}
    </>
  );
}
