import { DATA_START_ISO } from '@/core/dates/dateValues';
import type { CertificateFilters } from '@/data/certificates/calls';
import { useCertificateCategories, useCertificateTypes } from '@/data/certificates/hooks';
import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, DateField, FieldPair, FilterCard } from '@/shell/uiKit';

interface Props {
  filters: CertificateFilters;
  onChange: (changes: Partial<CertificateFilters>) => void;
}

export function CertificateFilterCard(props: Props) {
  const { t } = useTranslation();
  const chosen = Object.entries(props.filters).filter(([name, value]) => name !== 'search' && value);
  return (
    <FilterCard
      title={t('rewards.filters')}
      clearA11yLabel={t('rewards.clearFilters')}
      count={chosen.length}
      onClear={() =>
        props.onChange({ sport: '', category: '', certificate_type: '', date_from: '', date_to: '' })
      }
    >
      <Fields {...props} />
    </FilterCard>
  );
}

const EVERYTHING = 'all';

/** What there is to choose from is read when the panel is opened. */
function Fields({ filters, onChange }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const categories = useCertificateCategories();
  const types = useCertificateTypes();
  const field = (
    name: 'sport' | 'category' | 'certificate_type',
    all: string,
    choices: readonly { id: string; name: string; detail?: string }[] = [],
  ) => ({
    required: false,
    placeholder: all,
    choices: [{ id: EVERYTHING, name: all }, ...choices],
    value: filters[name],
    onChange: (id: string) => onChange({ [name]: id === EVERYTHING ? '' : id }),
  });
  return (
    <>
      <FieldPair>
        <ChoiceSelect
          label={t('rewards.certificates.sport')}
          query={sports}
          {...field('sport', t('rewards.certificates.allSports'), sports.data?.map(sportChoice))}
        />
        <ChoiceSelect
          label={t('rewards.certificates.category')}
          query={categories}
          {...field('category', t('rewards.certificates.allCategories'), categories.data)}
        />
      </FieldPair>
      <ChoiceSelect
        label={t('rewards.certificates.type')}
        query={types}
        {...field('certificate_type', t('rewards.certificates.allTypes'), types.data)}
      />
      <FieldPair>
        <DateField
          compact
          required={false}
          label={t('rewards.fromDate')}
          minDate={DATA_START_ISO}
          maxDate={filters.date_to || undefined}
          value={filters.date_from}
          onChange={(date) => onChange({ date_from: date })}
        />
        <DateField
          compact
          required={false}
          label={t('rewards.toDate')}
          minDate={filters.date_from || DATA_START_ISO}
          value={filters.date_to}
          onChange={(date) => onChange({ date_to: date })}
        />
      </FieldPair>
    </>
  );
}
