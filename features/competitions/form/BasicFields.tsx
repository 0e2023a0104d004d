import { View } from 'react-native';

import { useNow } from '@/core/dates/useNow';
import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  DateField,
  FieldPair,
  FormHint,
  FormSection,
  FormTextArea,
  FormTextInput,
  Text,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { StatusPill } from '../parts/StatusPill';
import { datesFit, ofSport, statusFrom } from './fields';
import type { PartProps } from './part';

/** What every competition has: a name, a sport, its days. */
export function BasicFields({ fields, change }: PartProps) {
  const { t } = useTranslation();
  const now = useNow();
  const sports = useSports();
  const { stored, sportId, startDate, endDate } = fields;
  const fits = datesFit(fields);
  return (
    <>
      <FormSection icon="edit" title={t('competitions.form.basics')} />
      <FormTextInput
        label={t('competitions.form.name')}
        placeholder={t('competitions.form.namePlaceholder')}
        autoCapitalize="words"
        value={fields.name}
        onChangeText={(name) => change({ name })}
      />
      <ChoiceSelect
        label={t('competitions.form.sport')}
        placeholder={t('competitions.form.sportPlaceholder')}
        choices={(sports.data ?? []).map(sportChoice)}
        query={sports}
        value={sportId}
        storedName={stored?.sport?.name}
        onChange={(id) => change(ofSport(id))}
      />
      <FieldPair>
        <DateField
          label={t('competitions.form.startDate')}
          value={startDate}
          onChange={(date) => change({ startDate: date })}
        />
        <DateField
          label={t('competitions.form.endDate')}
          minDate={startDate || undefined}
          value={endDate}
          onChange={(date) => change({ endDate: date })}
          error={startDate && endDate && !fits ? t('competitions.form.dateOrderError') : undefined}
        />
      </FieldPair>
      <FormTextArea
        required={false}
        label={t('competitions.form.description')}
        placeholder={t('competitions.form.descriptionPlaceholder')}
        value={fields.description}
        onChangeText={(description) => change({ description })}
      />
      {!stored && fits && <Preview status={statusFrom(fields, now)} />}
    </>
  );
}

/** A competition of the past can never be changed back, so nobody should create one without knowing. */
function Preview({ status }: { status: ReturnType<typeof statusFrom> }) {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.preview}>
        <Text size="small" color={colors.muted}>
          {t('competitions.form.willBeCreatedAs')}
        </Text>
        <StatusPill status={status} />
      </View>
      {status === 'COMPLETED' && <FormHint tone="error">{t('competitions.form.completedWarning')}</FormHint>}
    </>
  );
}

const styles = themedStyleSheet(() => ({
  preview: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 12 },
}));
