import type { useKpis } from '@/data/kpis/hooks';
import type { NamedOption } from '@/data/shared/options';
import { useTranslation } from '@/i18n/useTranslation';
import { MultiSelectSearch, optionLabels } from '@/shell/uiKit';

interface Props {
  kpis: ReturnType<typeof useKpis>;
  /** The name of the chosen sport. */
  sport: string | undefined;
  values: readonly string[];
  /** Those that the team has, as it was read. */
  stored?: readonly NamedOption[];
  onChange: (ids: string[]) => void;
  /** None need to be chosen when the sport has none. */
  optional: boolean;
}

/** What the players of a team will be scored on. */
export function KpiField({ kpis, sport, values, stored, onChange, optional }: Props) {
  const { t } = useTranslation();
  const none = kpis.data?.length === 0;
  const { options } = optionLabels(kpis.data ?? [], ({ id, name, category }) => ({
    id,
    name,
    detail: category,
  }));
  return (
    <MultiSelectSearch
      required={!(optional && none)}
      label={t('sports.kpis')}
      placeholder={t(sport ? 'sports.teamForm.selectKpis' : 'sports.teamForm.selectSportFirst')}
      options={options}
      values={values}
      stored={stored}
      onChange={onChange}
      query={kpis}
      disabled={!sport}
      disabledHint={t('sports.teamForm.selectSportFirst')}
    />
  );
}
