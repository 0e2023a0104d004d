import { MEDALS } from '@/core/words/medals';
import type { Medal } from '@/core/words/medals';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterChips } from '@/shell/uiKit';

interface Props {
  /** Empty for all. */
  value: Medal | '';
  countOf: (medal: Medal | '') => number;
  onChange: (medal: Medal | '') => void;
}

/** Narrows a list of honours to one medal. */
export function MedalChips({ value, countOf, onChange }: Props) {
  const { t } = useTranslation();
  const labelled = (label: string, medal: Medal | '') => `${label} · ${countOf(medal)}`;
  return (
    <FilterChips
      value={value}
      onChange={onChange}
      options={[
        { value: '', label: labelled(t('common.all'), '') },
        ...MEDALS.map((medal) => ({
          value: medal,
          icon: 'workspace_premium' as const,
          label: labelled(t(`athletes.achievements.${medal}`), medal),
        })),
      ]}
    />
  );
}
