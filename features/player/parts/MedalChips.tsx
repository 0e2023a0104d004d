import { MEDAL_KEYS } from '@/core/words/medals';
import type { MedalKey } from '@/core/words/medals';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterChips } from '@/shell/uiKit';

interface Props {
  /** Empty for all. */
  value: MedalKey | '';
  countOf: (medal: MedalKey | '') => number;
  onChange: (medal: MedalKey | '') => void;
}

/** Narrows a list of honours to one medal. */
export function MedalChips({ value, countOf, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <FilterChips
      value={value}
      onChange={onChange}
      options={[
        { value: '', label: t('common.all'), count: countOf('') },
        ...MEDAL_KEYS.map((medal) => ({
          value: medal,
          icon: 'military_tech' as const,
          label: t(`athletes.achievements.${medal}`),
          count: countOf(medal),
        })),
      ]}
    />
  );
}
